import type { Dispatch } from 'redux'
import type { ThunkDispatch } from 'redux-thunk'
import { AsyncStorageConstants } from '@/config/storageKeys'
import { storage } from '@/device/storage'
import { MixpanelService } from '@/tracking/mixpanelService'
import { mixpanelParams } from '@/tracking/names'
import { CHANGE_LANGUAGE_SUCCESS, INIT_LANGUAGE_SUCCESS, type LanguageAction } from './actionTypes'
import {
  getAppLanguage,
  getCompatibleDeviceLanguage,
  getIsAppLanguageInit,
  getSupportedLanguagesList,
  getUserLanguage,
  type LanguageRootState,
} from './selectors'
import { i18n } from './translations'

/** Chooses the language when a client is set up, and starts to load its texts without waiting. */
export const initAppLanguage =
  () =>
  async (dispatch: Dispatch<LanguageAction>, getState: () => LanguageRootState): Promise<void> => {
    const state = getState()
    const clientSupportedLanguages = getSupportedLanguagesList(state)
    const deviceLanguage = getCompatibleDeviceLanguage(state)
    askedMeanwhile = undefined
    const storedLanguage = await readStoredLanguage()
    const language = askedMeanwhile || storedLanguage || deviceLanguage
    dispatch({ type: INIT_LANGUAGE_SUCCESS, language })
    registerLanguage(language)
    i18n.configure({ clientSupportedLanguages, locale: language }, dispatch)
  }

/**
 * Chooses the language again after a sign-out, which has removed the stored one. Does nothing if no
 * client has been set up yet.
 */
export const resetAppLanguage =
  () =>
  (
    dispatch: ThunkDispatch<LanguageRootState, unknown, LanguageAction>,
    getState: () => LanguageRootState,
  ): void => {
    const state = getState()
    if (!getIsAppLanguageInit(state)) return
    const language = getCompatibleDeviceLanguage(state) ?? 'en'
    // The store has it before the texts do, so that the next member's language is compared with it.
    dispatch({ type: INIT_LANGUAGE_SUCCESS, language })
    dispatch(changeLanguage({ language })).catch(error =>
      console.warn('Error changing language', error),
    )
  }

/** Changes the language without storing it, which `updateLanguageFromUserLanguage` does. */
export const changeLanguage =
  ({ language }: { language: string }) =>
  async (dispatch: Dispatch<LanguageAction>): Promise<void> => {
    askedMeanwhile = language
    registerLanguage(language)
    const isShown = await i18n.changeLanguage({ language })
    if (isShown) dispatch({ type: CHANGE_LANGUAGE_SUCCESS, language })
  }

/** Applies the language in the member's settings, and stores it for the next start. */
export const updateLanguageFromUserLanguage =
  (state: LanguageRootState) =>
  async (dispatch: ThunkDispatch<LanguageRootState, unknown, LanguageAction>): Promise<void> => {
    const language = getUserLanguage(state)
    if (!language) return
    if (!getIsAppLanguageInit(state)) {
      // No texts are loaded yet: `initAppLanguage` will load those of this language.
      askedMeanwhile = language
    } else if (language !== getAppLanguage(state)) {
      dispatch(changeLanguage({ language })).catch(error =>
        console.warn('Error changing language', error),
      )
    }
    storage
      .setItem(AsyncStorageConstants.APP_LANGUAGE, language)
      .catch(error => console.warn('Error saving language', error))
  }

// The language requested while the stored one is being read. It is newer, so it takes precedence.
let askedMeanwhile: string | undefined

const readStoredLanguage = async () => {
  try {
    return await storage.getItem(AsyncStorageConstants.APP_LANGUAGE)
  } catch (error) {
    console.warn('Error retrieving language', error)
  }
}

const registerLanguage = (language?: string) =>
  MixpanelService.registerSuperProperties({ [mixpanelParams.LANGUAGE]: language })
