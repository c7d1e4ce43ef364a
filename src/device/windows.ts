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

// iOS shows one modal at a time over each window. A modal that opens too early never shows, and one
// that closes too early leaves an invisible view behind, which takes all touches.

/** An entry for each modal that is open over one window or waits for its turn, in their order. */
type Queue = (() => void)[]

/**
 * The queue of the modals over the application. A modal that shows further modals over itself gives
 * them a queue of their own.
 */
export const WindowQueue = createContext<Queue>([])

/** Milliseconds in which iOS removes a closed modal. One that slides out by itself takes longer. */
const PAUSE = 100
export const SLIDE = 500

/** Returns whether a modal may open now. Each waits until the one before it has gone. */
export const useTurn = (isWanted: boolean, pause = PAUSE) => {
  useEffect(() => {
    if (!isWanted) return
    countWanted(1)
    return () => countWanted(-1)
  }, [isWanted])
  return usePlace(isWanted, pause)
}

/** Like `useTurn`, for a modal that gives way to every other, on all systems. */
export const useLastTurn = (isWanted: boolean) => {
  const isAlone = useSyncExternalStore(watchWanted, () => wanted === 0)
  return usePlace(isWanted && isAlone, PAUSE) && isWanted && isAlone
}

/** The number of modals that are open or wait for their turn. */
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
      // Not `setTimeout(leave, pause, queue, begin)`: in browsers, the crash reporter wraps functions
      // among the arguments, and `leave` would not find `begin`.
      setTimeout(() => leave(queue, begin), pause)
    }
  }, [isWanted, pause, queue])
  return !isIOS || hasTurn
}

const leave = (queue: Queue, begin: () => void) => {
  const place = queue.indexOf(begin)
  queue.splice(place, 1)
  if (place === 0) queue[0]?.()
}

/** Closes a modal once those over it have gone: iOS would otherwise leave it behind. */
export const closeBelow = (queue: Queue, close: () => void) => {
  const begin = () => {
    close()
    leave(queue, begin)
  }
  queue.push(begin)
  if (queue[0] === begin) begin()
}

/**
 * Returns whether a modal's own screen is in front: over any other screen, the modal would take the
 * presses meant for that one. True for a modal outside all screens.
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

/** Makes `overWindows` wait for a modal that is closed but still visible. */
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
 * Opens a page of the system, such as the camera, once no modal is closing. Resolves once the page
 * has gone too.
 */
export const overWindows = async <Answer>(open: () => Promise<Answer>): Promise<Answer> => {
  if (!isIOS) return open()
  do {
    // The same press may also close a modal, which `leaving` counts only after the press handler.
    await wait(PAUSE)
  } while (leaving > 0)
  try {
    return await open()
  } finally {
    await wait(SLIDE)
  }
}

const wait = (milliseconds: number) => new Promise(resolve => setTimeout(resolve, milliseconds))
