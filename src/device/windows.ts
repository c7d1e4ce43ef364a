import { createContext, useContext, useEffect, useState } from 'react'
import { isIOS } from '@/config/platform'

// iOS shows one thing at a time over each window: what comes too early never shows, and what closes
// too early leaves an invisible window behind, which takes all touches.

/** The windows that are open over one place or wait for it, the first to come first. */
type Queue = (() => void)[]

/** Over the application. Whatever shows further windows over itself gives them a queue of their own. */
export const WindowQueue = createContext<Queue>([])

/** Milliseconds in which iOS takes a closed window away. What slides out by itself takes longer. */
const PAUSE = 100
export const SLIDE = 500

/** Whether a window may open now: each waits until the one before it has gone. */
export const useTurn = (isWanted: boolean, pause = PAUSE) => {
  const queue = useContext(WindowQueue)
  const [hasTurn, setHasTurn] = useState(false)
  useEffect(() => {
    if (!isIOS || !isWanted) return
    const begin = () => setHasTurn(true)
    queue.push(begin)
    if (queue[0] === begin) begin()
    return () => {
      setHasTurn(false)
      setTimeout(() => {
        const place = queue.indexOf(begin)
        queue.splice(place, 1)
        if (place === 0) queue[0]?.()
      }, pause)
    }
  }, [isWanted, pause, queue])
  return !isIOS || hasTurn
}

let leaving = 0

/** For a window that is closed but still to be seen. */
export const useLeaving = (isLeaving: boolean) =>
  useEffect(() => {
    if (!isLeaving) return
    leaving += 1
    return () => {
      setTimeout(() => {
        leaving -= 1
      }, PAUSE)
    }
  }, [isLeaving])

/**
 * Opens a page of the system, such as the camera, once no window is on its way out, and answers once
 * the page has gone too.
 */
export const overWindows = async <Answer>(open: () => Promise<Answer>): Promise<Answer> => {
  if (!isIOS) return open()
  do {
    // The same press may close its window, which shows only after its handler.
    await wait(PAUSE)
  } while (leaving > 0)
  try {
    return await open()
  } finally {
    await wait(SLIDE)
  }
}

const wait = (milliseconds: number) => new Promise(resolve => setTimeout(resolve, milliseconds))
