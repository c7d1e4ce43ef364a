import { createReducer } from '../shared/createReducer'

/** Finding the member's company by the domain of an e-mail address. */
export interface EmailValidationState {
  isLoading: boolean
  hasError: boolean
}

export const initialState: EmailValidationState = { isLoading: false, hasError: false }

export const emailValidationReducer = createReducer<EmailValidationState, never>(initialState, {})
