import * as SplashScreen from 'expo-splash-screen'

// Called while the code loads. Otherwise the splash screen hides as soon as anything is rendered.
SplashScreen.preventAutoHideAsync().catch(() => {})

/** Uncovers what the application has rendered. Further calls change nothing. */
export const hideNativeSplash = (): void => {
  SplashScreen.hideAsync().catch(() => {})
}
