import { createReducer } from '../shared/createReducer'

/** What a member has entered so far, by the ids of the form's fields. */
export interface FormRecord {
  /** The form is shown. */
  open: boolean
  data: Record<string, string | number>
  /** The number of fields. */
  formLength: number
}

export interface FormsState {
  // Of the last form that was sent.
  loading: boolean
  success: boolean
  error: boolean
  createActivity?: FormRecord
}

export const initialState: FormsState = { loading: false, success: false, error: false }

export const formsReducer = createReducer<FormsState, never>(initialState, {})
