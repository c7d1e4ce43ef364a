import { NavigationContext } from '@react-navigation/native'
import {
  createContext,
  useCallback,
  useContext,
  useEffect,
  useState,
  useSyncExternalStore,
} from 'react'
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
  useEffect(() => {
    if (!isWanted) return
    countWanted(1)
    return () => countWanted(-1)
  }, [isWanted])
  return usePlace(isWanted, pause)
}

/** For a window that gives way to every other, on all systems. */
export const useLastTurn = (isWanted: boolean) => {
  const isAlone = useSyncExternalStore(watchWanted, () => wanted === 0)
  return usePlace(isWanted && isAlone, PAUSE) && isWanted && isAlone
}

/** Windows that are open or wait for their turn. */
let wanted = 0
const watchers = new Set<() => void>()

const countWanted = (change: number) => {
  wanted += change
  watchers.forEach(tell => tell())
}

const watchWanted = (tell: () => void) => {
  watchers.add(tell)
  return () => void watchers.delete(tell)
}

const usePlace = (isWanted: boolean, pause: number) => {
  const queue = useContext(WindowQueue)
  const [hasTurn, setHasTurn] = useState(false)
  useEffect(() => {
    if (!isIOS || !isWanted) return
    const begin = () => setHasTurn(true)
    queue.push(begin)
    if (queue[0] === begin) begin()
    return () => {
      setHasTurn(false)
      setTimeout(leave, pause, queue, begin)
    }
  }, [isWanted, pause, queue])
  return !isIOS || hasTurn
}

const leave = (queue: Queue, begin: () => void) => {
  const place = queue.indexOf(begin)
  queue.splice(place, 1)
  if (place === 0) queue[0]?.()
}

/** Closes a window once those over it have gone: iOS would leave it behind. */
export const closeBelow = (queue: Queue, close: () => void) => {
  const begin = () => {
    close()
    leave(queue, begin)
  }
  queue.push(begin)
  if (queue[0] === begin) begin()
}

/**
 * Whether a window's own screen is in front: over any other screen it would take the presses meant for
 * that one. True for a window outside all screens.
 */
export const useIsScreenInFront = () => {
  const screen = useContext(NavigationContext)
  return useSyncExternalStore(
    useCallback(
      tell => {
        const ends = (['focus', 'blur'] as const).map(event => screen?.addListener(event, tell))
        return () => ends.forEach(end => end?.())
      },
      [screen],
    ),
    () => screen?.isFocused() ?? true,
  )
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
