import { dayjs } from '@/config/dates'
import { AsyncStorageConstants } from '@/config/storageKeys'
import { storage } from '@/device/storage'
import type { StoredConsent } from '@/tracking/consent'

/**
 * Returns the member's stored cookie choices: `{}` when there are none yet, and `undefined` when
 * they cannot be read.
 */
export const getCookiesFromStorage = async (): Promise<StoredConsent | undefined> => {
  try {
    const stored = await storage.getItem(AsyncStorageConstants.COOKIES)
    return stored ? (JSON.parse(stored) as StoredConsent) : {}
  } catch (error) {
    console.error('Error on getCookies', error)
  }
}

/**
 * Returns whether the cookie choices are older than six months. Choices without a date never
 * expire.
 */
export const getHasCookiesPrivacyExpired = ({ validationDate }: StoredConsent): boolean =>
  validationDate !== undefined && dayjs().isAfter(dayjs.unix(validationDate).add(6, 'month'))
