import { AsyncStorageConstants } from '@/config/storageKeys'
import { storage } from '@/device/storage'
import { getCookiesFromStorage, getHasCookiesPrivacyExpired } from '@/utils/privacyConsent'
import type { AppThunk, RootState } from '../getQelStore'
import { createReducer } from '../shared/createReducer'

export interface AppState {
  /** Whether the consent form must be shown before everything else; null until that is known. */
  cookies: { shouldSeeCookiesScreen: boolean | null }
}

export const SET_SHOULD_SEE_COOKIES = 'SET_SHOULD_SEE_COOKIES'

interface ConsentAction {
  type: typeof SET_SHOULD_SEE_COOKIES
  payload: boolean
}

export const appStateReducer = createReducer<AppState, ConsentAction>(
  { cookies: { shouldSeeCookiesScreen: null } },
  {
    [SET_SHOULD_SEE_COOKIES]: (state, { payload }) => ({
      ...state,
      cookies: { ...state.cookies, shouldSeeCookiesScreen: payload },
    }),
  },
)

export const getCookiesSelector = ({ appState }: Pick<RootState, 'appState'>) => appState.cookies
export const getShouldSeeCookiesScreen = (state: Pick<RootState, 'appState'>) =>
  getCookiesSelector(state).shouldSeeCookiesScreen

export const setShouldSeeCookies =
  (shouldSee: boolean): AppThunk =>
  dispatch => {
    dispatch({ type: SET_SHOULD_SEE_COOKIES, payload: shouldSee } satisfies ConsentAction)
  }

/** Shows the consent form if the stored consent is missing, expired or unreadable. */
export const checkForCookies = (): AppThunk<Promise<void>> => async dispatch => {
  const consent = await getCookiesFromStorage()
  const isVoid = !consent || getHasCookiesPrivacyExpired(consent)
  if (isVoid) {
    storage
      .removeItem(AsyncStorageConstants.COOKIES)
      .catch(error => console.error('Error getting cookies', error))
  }
  dispatch(setShouldSeeCookies(isVoid || !consent.cookies))
}
