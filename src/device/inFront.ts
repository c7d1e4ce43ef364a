import { AppState } from 'react-native'

/** Resolves when the application next becomes active, not at once when it is active already. */
export const nextTimeInFront = (): Promise<void> =>
  new Promise(resolve => {
    const subscription = AppState.addEventListener('change', state => {
      if (state !== 'active') return
      subscription.remove()
      resolve()
    })
  })
