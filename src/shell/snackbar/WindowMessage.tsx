import { useEffect, useId, useSyncExternalStore } from 'react'
import { StyleSheet, View } from 'react-native'
import type { SnackBarConfig } from '@/state'
import { createObservable } from '@/utils/observable'
import { SnackbarView } from './SnackbarView'

/**
 * Stands in an open pop-up, which hides the usual place of the messages. The uppermost one shows them,
 * at the top: below lie its own buttons and the keyboard.
 */
export const WindowMessage = ({ top }: { top: number }) => {
  const id = useId()
  useEffect(() => {
    windows.set([...windows.get(), id])
    return () => windows.set(windows.get().filter(each => each !== id))
  }, [id])
  const isUppermost = useSyncExternalStore(windows.subscribe, () => windows.get().at(-1) === id)
  const message = useSyncExternalStore(offered.subscribe, () =>
    isUppermost ? offered.get() : undefined,
  )
  if (!message) return null
  return (
    <View role="status" style={[styles.place, { top }]}>
      <SnackbarView {...message} />
    </View>
  )
}

/** Offers the present message to the pop-ups. True while one is open, and so has taken it. */
export const useHandOver = (message: SnackBarConfig | undefined) => {
  useEffect(() => {
    offered.set(message)
    return () => offered.set(undefined)
  }, [message])
  return useSyncExternalStore(windows.subscribe, () => windows.get().length > 0)
}

const offered = createObservable<SnackBarConfig | undefined>(undefined)
/** The open pop-ups, the lowest first. */
const windows = createObservable<string[]>([])

const styles = StyleSheet.create({ place: { left: 0, position: 'absolute', right: 0 } })
