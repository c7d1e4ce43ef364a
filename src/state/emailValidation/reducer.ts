import { update } from '@/engine/store/shared/reducers'
import { createReducer, LOGOUT_USER_SUCCESS, type SignOutAction } from '../shared/createReducer'

export const VALIDATE_EMAIL_REQUEST = 'VALIDATE_EMAIL_REQUEST'
export const VALIDATE_EMAIL_SUCCESS = 'VALIDATE_EMAIL_SUCCESS'
export const VALIDATE_EMAIL_ERROR = 'VALIDATE_EMAIL_ERROR'
export const VALIDATE_EMAIL_RESET = 'VALIDATE_EMAIL_RESET'

/** The state of finding the member's company by the domain of an e-mail address. */
export interface EmailValidationState {
  isLoading: boolean
  hasError: boolean
}

export interface EmailValidationAction {
  type: `VALIDATE_EMAIL_${'REQUEST' | 'SUCCESS' | 'ERROR' | 'RESET'}`
}

export const initialState: EmailValidationState = { isLoading: false, hasError: false }

export const emailValidationReducer = createReducer<
  EmailValidationState,
  EmailValidationAction | SignOutAction
>(initialState, {
  [VALIDATE_EMAIL_REQUEST]: state => update(state, { isLoading: true }),
  [VALIDATE_EMAIL_SUCCESS]: () => initialState,
  [VALIDATE_EMAIL_ERROR]: () => ({ isLoading: false, hasError: true }),
  [VALIDATE_EMAIL_RESET]: () => initialState,
  // A pending validation dispatches nothing after the sign-out, so its flag is cleared here.
  [LOGOUT_USER_SUCCESS]: state => update(state, { isLoading: false }),
})
