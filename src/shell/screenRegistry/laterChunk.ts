import { useCallback, useEffect, useState } from 'react'
import { START_TIME } from '@/device/afterStart'

export type LaterScreens = typeof import('./laterScreens').laterScreens

let fetched: LaterScreens | undefined

/** The later screens' code. Phones carry it with them; a browser has none until it is fetched. */
const getLaterScreens = (): LaterScreens | undefined =>
  // Spelled out here: only then does the bundler keep the screens out of a browser's first file.
  process.env.EXPO_OS === 'web' ? fetched : require('./laterScreens').laterScreens

const fetchLaterScreens = async () => {
  fetched = (await import('./laterScreens')).laterScreens
  return fetched
}

export const loadLaterTasks = async (): Promise<typeof import('./laterScreens').laterTasks> =>
  (process.env.EXPO_OS === 'web' ? await import('./laterScreens') : require('./laterScreens'))
    .laterTasks

/** For a screen that is to be shown now. */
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

/** Fetches the code once the start is over, so that the next screen opens without a wait. */
export const useLaterScreensAhead = () =>
  useEffect(() => {
    if (getLaterScreens()) return
    // The screen that needs the code asks again, and tells of a failure.
    const timer = setTimeout(() => fetchLaterScreens().catch(() => {}), START_TIME)
    return () => clearTimeout(timer)
  }, [])
