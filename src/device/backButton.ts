import { BackHandler } from 'react-native'

/**
 * Calls `handle` in place of what Android's back button does. The handler that was added last wins.
 * Returns a function that removes it.
 */
export const onBackButton = (handle: () => void): (() => void) => {
  const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
    handle()
    return true
  })
  return () => subscription.remove()
}
