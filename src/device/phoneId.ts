import { getAndroidId, getIosIdForVendorAsync } from 'expo-application'
import { Platform } from 'react-native'

// Android returns its id at once, iOS only a moment after the start.
let phoneId = Platform.OS === 'android' ? getAndroidId() : undefined
if (Platform.OS === 'ios') {
  getIosIdForVendorAsync().then(
    id => {
      phoneId = id ?? undefined
    },
    () => {
      // The phone has none to give.
    },
  )
}

/** An id that distinguishes this phone from others. */
export const getPhoneId = (): string | undefined => phoneId
