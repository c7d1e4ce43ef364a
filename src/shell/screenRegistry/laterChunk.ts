import { useCallback, useEffect, useState } from 'react'
import { START_TIME } from '@/device/afterStart'

export type LaterScreens = typeof import('./laterScreens').laterScreens

let fetched: LaterScreens | undefined

/**
 * Returns the code of the later screens. Phones have it in their bundle. A browser has to fetch it,
 * and gets `undefined` until then.
 */
const getLaterScreens = (): LaterScreens | undefined =>
  // The condition is written out here, since only then does Metro keep the screens out of a
  // browser's first chunk.
  process.env.EXPO_OS === 'web' ? fetched : require('./laterScreens').laterScreens

const fetchLaterScreens = async () => {
  fetched = (await import('./laterScreens')).laterScreens
  return fetched
}

export const loadLaterTasks = async (): Promise<typeof import('./laterScreens').laterTasks> =>
  (process.env.EXPO_OS === 'web' ? await import('./laterScreens') : require('./laterScreens'))
    .laterTasks

/** Loads the code of the later screens for one that is being opened. */
export const useLaterScreens = () => {
  const [screens, setScreens] = useState(getLaterScreens)
  const [hasFailed, setHasFailed] = useState(false)
  const isWanted = !screens && !hasFailed
  useEffect(() => {
    if (isWanted) fetchLaterScreens().then(setScreens, () => setHasFailed(true))
  }, [isWanted])
  const retry = useCallback(() => setHasFailed(false), [])
  return { screens, hasFailed, retry }
}

/** Fetches the later screens after the start, so that the next screen opens without a delay. */
export const useLaterScreensAhead = () =>
  useEffect(() => {
    if (getLaterScreens()) return
    // A failure is ignored: the screen that needs the code fetches it again, and shows the error.
    const timer = setTimeout(() => fetchLaterScreens().catch(() => {}), START_TIME)
    return () => clearTimeout(timer)
  }, [])
