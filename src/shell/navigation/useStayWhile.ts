import { useRoute } from '@react-navigation/native'
import { useEffect, useSyncExternalStore } from 'react'
import { PATIENCE } from '@/device/patience'
import { createObservable } from '@/utils/observable'
import { useWayBack } from './useWayBack'

/**
 * Keeps the member on the screen while it saves a join: she would have joined even if she went back.
 * After `PATIENCE` the screen can be left, whether the server has responded or not.
 *
 * Returns whether the screen is kept open. The buttons that leave it are disabled then.
 */
export const useStayWhile = (isSaving: boolean) => {
  const { key } = useRoute()
  useEffect(() => {
    if (!isSaving) return
    const release = () => kept.set(kept.get().filter(each => each !== key))
    kept.set([...kept.get(), key])
    const timer = setTimeout(release, PATIENCE)
    return () => {
      clearTimeout(timer)
      release()
    }
  }, [isSaving, key])
  const isKept = useIsKept()
  useWayBack(isKept ? stay : undefined, true)
  return isKept
}

/** For buttons in another component of the screen than the one that calls `useStayWhile`. */
export const useIsKept = () => {
  const { key } = useRoute()
  return useSyncExternalStore(kept.subscribe, () => kept.get().includes(key))
}

const stay = () => {}

/** The keys of the routes that must stay open. */
const kept = createObservable<string[]>([])
