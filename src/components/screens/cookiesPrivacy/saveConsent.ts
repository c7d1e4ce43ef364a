import { AsyncStorageConstants } from '@/config/storageKeys'
import { storage } from '@/device/storage'
import type { Client, User } from '@/engine/utils/records'
import {
  configureServices,
  configureUserServices,
  getClient,
  getClientMetadata,
  getConnectedUser,
  setShouldSeeCookies,
  updateUserMeta,
  type AppThunk,
} from '@/state'
import { stopRefusedTrackers } from '@/tracking'
import type { CookiesPrivacyRecord } from './CookiesPrivacyForm'

/**
 * Stores the answer on the phone, and starts the trackers that it allows. After a renewed answer,
 * the restart starts them instead. Rejects when the phone cannot store the answer.
 *
 * The server is told without waiting for its response. If it does not accept the answer, the next
 * start sends it again: see `mirrorConsent`.
 */
export const saveConsent =
  (answer: CookiesPrivacyRecord, { isRenewal }: { isRenewal: boolean }): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { braze, mixpanel } = answer.cookies
    stopRefusedTrackers(answer.cookies)
    await storage.setItem(AsyncStorageConstants.COOKIES, JSON.stringify(answer))

    const isConnectedAs = Boolean(await storage.getItem(AsyncStorageConstants.CONNECT_AS))
    const user = getConnectedUser(getState())
    if (user._id && !isConnectedAs) {
      const optinCookiesPrivacy = {
        ...getClientMetadata(getState())?.optinCookiesPrivacy,
        optinMixpanel: mixpanel,
        optinBraze: braze,
      }
      void dispatch(updateUserMeta({ optinCookiesPrivacy }))
    }

    if (!isRenewal) {
      await dispatch(configureServices(getClient(getState()) as Client))
      if (user._id) await dispatch(configureUserServices({ user: user as User }))
    }
    dispatch(setShouldSeeCookies(false))
  }
