import { dayjs } from '@/config/dates'
import { AsyncStorageConstants } from '@/config/storageKeys'
import { storage } from '@/device/storage'
import type { StoredConsent } from '@/tracking/consent'

/** The member's stored answer: {} when there is none yet, nothing when it cannot be read. */
export const getCookiesFromStorage = async (): Promise<StoredConsent | undefined> => {
  try {
    const stored = await storage.getItem(AsyncStorageConstants.COOKIES)
    return stored ? (JSON.parse(stored) as StoredConsent) : {}
  } catch (error) {
    console.error('Error on getCookies', error)
  }
}

/** An answer holds for six months. One without a date never expires. */
export const getHasCookiesPrivacyExpired = ({ validationDate }: StoredConsent): boolean =>
  validationDate !== undefined && dayjs().isAfter(dayjs.unix(validationDate).add(6, 'month'))
