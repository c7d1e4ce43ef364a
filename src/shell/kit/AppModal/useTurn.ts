import { createContext, useContext, useEffect, useState } from 'react'
import { isIOS } from '@/config/platform'

/** The windows that are open over one place or wait for it, the first to come first. */
type Queue = (() => void)[]

/** Over the application. Whatever shows further windows over itself gives them a queue of their own. */
export const WindowQueue = createContext<Queue>([])

/** Milliseconds in which iOS takes a closed window away. */
const PAUSE = 100

/**
 * Whether a window may open now. iOS never shows one that comes while another is open over the same
 * place, so each waits until the one before it has gone.
 */
export const useTurn = (isWanted: boolean) => {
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
      }, PAUSE)
    }
  }, [isWanted, queue])
  return !isIOS || hasTurn
}
