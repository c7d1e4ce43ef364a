import type { Action } from 'redux'
import type { Client } from '@/engine/utils/records'

export const SET_CLIENT_SUCCESS = 'SET_CLIENT_SUCCESS'
export const SET_CLIENT_ERROR = 'SET_CLIENT_ERROR'

export interface ClientAppState extends Pick<Client, 'supportedLanguages'> {
  _id?: string
  /** A record was applied, or none could be had. */
  isInit: boolean
}

const initialState: ClientAppState = { supportedLanguages: {}, isInit: false }

export const clientAppReducer = (state = initialState, action: Action): ClientAppState => {
  switch (action.type) {
    case SET_CLIENT_SUCCESS: {
      const { client } = action as Action & { client: Client }
      const { _id, supportedLanguages = {} } = client
      return { ...state, _id, supportedLanguages, isInit: true }
    }
    case SET_CLIENT_ERROR:
      return { ...state, isInit: true }
    default:
      return state
  }
}
