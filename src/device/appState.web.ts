import { simulate } from './simulation'

const listeners = new Set<() => void>()
let isAway = false

const leave = () => {
  isAway = true
}

const comeBack = () => {
  if (!isAway) return
  isAway = false
  for (const listener of [...listeners]) listener()
}

if (__DEV__ || process.env.EXPO_PUBLIC_TEST_BUILD) {
  simulate({ leave, comeBack })
}

/** False only after `device.leave()`. Moving the focus to the browser's console does not count. */
export const isInFront = (): boolean => !isAway

export const isInBackground = (): boolean => isAway

export const onReturnToFront = (listener: () => void): (() => void) => {
  listeners.add(listener)
  return () => void listeners.delete(listener)
}
