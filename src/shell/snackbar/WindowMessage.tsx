import { useEffect, useId, useSyncExternalStore } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import type { SnackBarConfig } from '@/state'
import { createObservable } from '@/utils/observable'
import { SnackbarView } from './SnackbarView'

/**
 * Shows the snackbar's message inside an open modal, which covers its usual place. Only the
 * uppermost modal shows it, at the top, since its buttons and the keyboard are at the bottom.
 */
export const WindowMessage = () => {
  const id = useId()
  const { top } = useSafeAreaInsets()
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

/**
 * Offers the message to the open modals. Returns true while a modal is open, which then shows it.
 */
export const useHandOver = (message: SnackBarConfig | undefined) => {
  useEffect(() => {
    offered.set(message)
    return () => offered.set(undefined)
  }, [message])
  return useSyncExternalStore(windows.subscribe, () => windows.get().length > 0)
}

const offered = createObservable<SnackBarConfig | undefined>(undefined)
/** The ids of the open modals, the lowest first. */
const windows = createObservable<string[]>([])

const styles = StyleSheet.create({ place: { left: 0, position: 'absolute', right: 0 } })
