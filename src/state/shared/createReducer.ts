import type { Action } from 'redux'
import { SharedActionTypes } from '@/engine/store/shared/sharedTypes'

export const LOGOUT_USER_SUCCESS = SharedActionTypes.SIGN_OUT

/** The member has signed out, so slices clear the member's data. */
export interface SignOutAction {
  type: typeof LOGOUT_USER_SUCCESS
}

type Cases<State, Handled extends Action<string>> = {
  [Type in Handled['type']]: (state: State, action: Extract<Handled, { type: Type }>) => State
}

/** Creates a reducer from a table of action types. Any other action returns the same state. */
export const createReducer = <State, Handled extends Action<string>>(
  initialState: State,
  cases: Cases<State, Handled>,
) => {
  const table = new Map(Object.entries(cases)) as Map<
    string,
    (state: State, action: Action) => State
  >
  return (state: State = initialState, action: Action<string>): State =>
    table.get(action.type)?.(state, action) ?? state
}
