import type { Action } from 'redux'
import type { ThunkDispatch } from 'redux-thunk'
import { getClientId } from '@/config/build'
import { clientsApi } from '@/engine/api'
import { initAppLanguage, type LanguageRootState } from '@/i18n'
import { SET_CLIENT_ERROR, SET_CLIENT_SUCCESS } from './reducer'

/** Loads the client record and configures from it what depends on the client. */
export const setClient =
  () =>
  async (dispatch: ThunkDispatch<LanguageRootState, undefined, Action>): Promise<void> => {
    try {
      const { request } = await clientsApi.getClient({ id: getClientId() as string })
      dispatch({ type: SET_CLIENT_SUCCESS, client: await request } as Action)
      await dispatch(initAppLanguage())
    } catch (error) {
      console.error('Error fetching client', error)
      dispatch({ type: SET_CLIENT_ERROR })
    }
  }
