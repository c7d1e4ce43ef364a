import { AsyncStorageConstants } from '@/config/storageKeys'
import { storage } from '@/device/storage'
import { updateLanguageFromUserLanguage } from '@/i18n'
import { setClient } from '../clientApp/actions'
import type { AppThunk } from '../getQelStore'
import { logout } from '../users/session'
import { getStoreClientId, getStoreCountry } from './countries'
import type { CountryAction } from './reducer'

/** The storage key of the chosen country, which is stored as a plain code. */
export const COUNTRY_STORE_KEY = 'countryStore'

/** Restores the chosen country at the start, or picks the one that suits the device. */
export const setStore = (): AppThunk<Promise<void>> => async dispatch => {
  const stored = await storage.getItem(COUNTRY_STORE_KEY).catch(() => null)
  const country = stored || getStoreCountry()
  dispatch({ type: 'SET_STORE_SUCCESS', country } satisfies CountryAction)
}

/**
 * Changes to another country's client, which signs the member out. Returns whether that worked:
 * only then may the caller store the country for the next start.
 */
export const updateStore =
  (country: string): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const before = getState().appStore.country
    try {
      await storage.removeItem(AsyncStorageConstants.APP_LANGUAGE)
      dispatch(enterCountry(country))
      await dispatch(logout())
      return true
    } catch (error) {
      console.error('Error updating store', error)
      dispatch({ type: 'UPDATE_STORE_ERROR' })
      // The member is still signed in, and belongs to the old country's client.
      if (before && before !== getState().appStore.country) {
        void dispatch(updateLanguageFromUserLanguage(getState()))
        dispatch(enterCountry(before))
      }
      return false
    }
  }

const enterCountry =
  (country: string): AppThunk =>
  dispatch => {
    const clientId = getStoreClientId(country)
    void dispatch(setClient({ clientId, forceReconfigureServices: true }))
    dispatch({ type: 'UPDATE_STORE_SUCCESS', country } satisfies CountryAction)
  }
