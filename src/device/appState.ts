import { AppState } from 'react-native'

export const isInFront = (): boolean => AppState.currentState === 'active'

/** In the background nothing is rendered. iOS can also start the application there. */
export const isInBackground = (): boolean => AppState.currentState === 'background'

/** Calls `listener` at each return from the background. Returns a function that removes it. */
export const onReturnToFront = (listener: () => void): (() => void) => {
  // iOS passes through "inactive" on the way to the background. A look at the control centre brings
  // only "inactive", and does not count.
  let wasAway = AppState.currentState === 'background'
  const subscription = AppState.addEventListener('change', state => {
    if (state === 'background') wasAway = true
    if (state !== 'active' || !wasAway) return
    wasAway = false
    listener()
  })
  return () => subscription.remove()
}
