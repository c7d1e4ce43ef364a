import { AppState } from 'react-native'

export const isInFront = (): boolean => AppState.currentState === 'active'

/** Where nothing is drawn. iOS also starts the application there. */
export const isInBackground = (): boolean => AppState.currentState === 'background'

/** Tells of each return from the background. Gives a function that ends this. */
export const onReturnToFront = (listener: () => void): (() => void) => {
  // iOS passes through "inactive", which is also all that a look at the control centre brings.
  let wasAway = AppState.currentState === 'background'
  const subscription = AppState.addEventListener('change', state => {
    if (state === 'background') wasAway = true
    if (state !== 'active' || !wasAway) return
    wasAway = false
    listener()
  })
  return () => subscription.remove()
}
