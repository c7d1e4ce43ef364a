import { Linking } from 'react-native'

/** Opens the application's page in the phone's settings. */
export const openAppSettings = (): void => {
  Linking.openSettings().catch(error => console.warn('The settings did not open', error))
}
