import { Linking } from 'react-native'

/** Opens a URL in the application that the phone has for it, if there is one. */
export const openOutside = (address: string): void => {
  Linking.openURL(address).catch(() => {
    // Nothing on this phone opens it.
  })
}
