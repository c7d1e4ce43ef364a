import { useEffect, useId, useSyncExternalStore } from 'react'
import { StyleSheet, View } from 'react-native'
import type { SnackBarConfig } from '@/state'
import { SnackbarView } from './SnackbarView'

/**
 * Stands in an open pop-up, which hides the usual place of the messages. The uppermost one shows them,
 * at the top: below lie its own buttons and the keyboard.
 */
export const WindowMessage = ({ top }: { top: number }) => {
  const id = useId()
  useEffect(() => {
    change({ windows: [...held.windows, id] })
    return () => change({ windows: held.windows.filter(each => each !== id) })
  }, [id])
  const message = useSyncExternalStore(follow, () =>
    held.windows.at(-1) === id ? held.message : undefined,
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
    change({ message })
    return () => change({ message: undefined })
  }, [message])
  return useSyncExternalStore(follow, () => held.windows.length > 0)
}

const held: { message?: SnackBarConfig; windows: string[] } = { windows: [] }
const listeners = new Set<() => void>()

const change = (fields: Partial<typeof held>) => {
  Object.assign(held, fields)
  listeners.forEach(tell => tell())
}

const follow = (tell: () => void) => {
  listeners.add(tell)
  return () => void listeners.delete(tell)
}

const styles = StyleSheet.create({ place: { left: 0, position: 'absolute', right: 0 } })
