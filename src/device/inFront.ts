import { AppState } from 'react-native'

/** Ends as soon as the member comes to the application, and not at once when it is in front already. */
export const nextTimeInFront = (): Promise<void> =>
  new Promise(resolve => {
    const subscription = AppState.addEventListener('change', state => {
      if (state !== 'active') return
      subscription.remove()
      resolve()
    })
  })
