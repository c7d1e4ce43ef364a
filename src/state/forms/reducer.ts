import { createReducer } from '../shared/createReducer'

/** The state of one form. */
export interface FormRecord {
  /** Whether the form is shown. */
  open?: boolean
  data?: Record<string, string | number>
  /** The number of fields in the form. */
  formLength?: number
}

export interface FormsState {
  // The next three fields describe the last form that was sent.
  loading: boolean
  success: boolean
  error: boolean
  createActivity?: FormRecord
}

export const initialState: FormsState = { loading: false, success: false, error: false }

export type FormId = 'createActivity'

export type FormsAction =
  | { type: 'CREATE_FORM_DATA'; formId: FormId; formLength: number }
  | { type: 'SAVE_FORM_DATA'; formId: FormId; item: { id: string; value: string | number } }
  | { type: 'CLOSE_FORM'; formId: FormId }
  | { type: 'CAN_CREATE_ACTIVITY_REQUEST'; formId: FormId }
  | { type: 'CAN_CREATE_ACTIVITY_ERROR'; error: unknown }
  | { type: 'CREATE_MANUAL_ACTIVITY_REQUEST' }
  | { type: 'CREATE_MANUAL_ACTIVITY_SUCCESS' }
  | { type: 'CREATE_MANUAL_ACTIVITY_ERROR'; err: unknown }
  /** The member who sent the form has signed out. */
  | { type: 'CREATE_MANUAL_ACTIVITY_DROPPED' }

const NO_OUTCOME = { success: false, error: false }

const layForm = (state: FormsState, formId: FormId, fields: FormRecord): FormsState => ({
  ...state,
  [formId]: { ...state[formId], ...fields },
})

const fail = (state: FormsState) => ({ ...state, error: true, loading: false })

export const formsReducer = createReducer<FormsState, FormsAction>(initialState, {
  CREATE_FORM_DATA: (state, { formId, formLength }) =>
    layForm(state, formId, { open: false, data: {}, formLength }),
  // Clears the outcome, since an earlier check may have failed after its form was closed.
  CAN_CREATE_ACTIVITY_REQUEST: (state, { formId }) =>
    layForm({ ...state, ...NO_OUTCOME }, formId, { open: true }),
  CLOSE_FORM: (state, { formId }) =>
    layForm({ ...state, ...NO_OUTCOME }, formId, { open: false, data: {} }),
  SAVE_FORM_DATA: (state, { formId, item }) =>
    layForm(state, formId, { data: { ...state[formId]?.data, [item.id]: item.value } }),
  CREATE_MANUAL_ACTIVITY_REQUEST: state => ({ ...state, loading: true }),
  CREATE_MANUAL_ACTIVITY_SUCCESS: state => ({ ...state, success: true, loading: false }),
  CREATE_MANUAL_ACTIVITY_DROPPED: state => ({ ...state, loading: false }),
  CREATE_MANUAL_ACTIVITY_ERROR: fail,
  CAN_CREATE_ACTIVITY_ERROR: fail,
})
