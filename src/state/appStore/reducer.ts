import { createReducer } from '../shared/createReducer'
import { getStoreClientId } from './countries'

/** The chosen country and its client. Both are undefined until the stored country has been read. */
export interface AppStoreState {
  country?: string
  clientId?: string
}

export type CountryAction = {
  type: 'SET_STORE_SUCCESS' | 'UPDATE_STORE_SUCCESS'
  country: string
}

const choose = (state: AppStoreState, { country }: CountryAction): AppStoreState => ({
  ...state,
  country,
  clientId: getStoreClientId(country),
})

export const appStoreReducer = createReducer<AppStoreState, CountryAction>(
  {},
  { SET_STORE_SUCCESS: choose, UPDATE_STORE_SUCCESS: choose },
)
