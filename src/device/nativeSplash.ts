import * as SplashScreen from 'expo-splash-screen'

// From the load of the code on: else it goes as soon as anything is drawn.
SplashScreen.preventAutoHideAsync().catch(() => {})

/** Uncovers what the application draws. Further calls change nothing. */
export const hideNativeSplash = (): void => {
  SplashScreen.hideAsync().catch(() => {})
}
