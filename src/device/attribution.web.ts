import type { Attribution } from './attributionTypes'
import { simulate } from './simulation'

const phone = {
  /** 3 means that the member allows tracking. */
  trackingAuthorization: 3,
  isEnabled: true,
  advertisingId: '6d92078a-8246-4ba4-ae5b-76104861e7dc' as string | null,
}

if (__DEV__ || process.env.EXPO_PUBLIC_TEST_BUILD) {
  simulate({
    /** `device.setAttribution({ trackingAuthorization: 2 })` */
    setAttribution: (changes: Partial<typeof phone>) => Object.assign(phone, changes),
  })
}

/** Used only when the page's URL selects a phone's system, such as with `?os=ios`. */
export const attribution: Attribution = {
  requestTrackingAuthorization: async () => phone.trackingAuthorization,
  start: async () => {},
  stop: async () => {},
  isEnabled: async () => phone.isEnabled,
  getIdfa: async () => phone.advertisingId,
  getGoogleAdId: async () => phone.advertisingId,
}
