import type { AppThunk, RootState } from '../getQelStore'
import { createInjector } from '../shared/createInjector'
import type { FormId, FormsAction } from './reducer'

export const CREATE_ACTIVITY_FORM = 'createActivity'

type State = Pick<RootState, 'forms'>

export const loading = ({ forms }: State) => forms.loading
export const createError = ({ forms }: State) => forms.error
export const success = ({ forms }: State) => forms.success
export const getFormData = (formId: FormId) => (state: State) => state.forms[formId]?.data
export const getFormDataValue = (formId: FormId, id: string) => (state: State) =>
  getFormData(formId)(state)?.[id]
export const isOpen = (formId: FormId) => (state: State) => Boolean(state.forms[formId]?.open)

/** Creates the form's data on the first call, which also closes a form that is already open. */
export const createFormData =
  (formLength: number, formId: FormId): AppThunk =>
  (dispatch, getState) => {
    if (getFormData(formId)(getState())) return
    dispatch({ type: 'CREATE_FORM_DATA', formLength, formId } satisfies FormsAction)
  }

export const saveFormData = ({
  form,
  value,
}: {
  form: FormId
  value: { id: string; value: string | number }
}) => ({ type: 'SAVE_FORM_DATA', formId: form, item: value }) satisfies FormsAction

export const closeForm = (formId: FormId) => ({ type: 'CLOSE_FORM', formId }) satisfies FormsAction

export const injectFormData = createInjector({
  state: (state: RootState) => ({
    formData: getFormData(CREATE_ACTIVITY_FORM)(state),
    loadingButton: loading(state),
    error: createError(state),
    success: success(state),
    isOpen: isOpen(CREATE_ACTIVITY_FORM)(state),
  }),
  actions: { createFormData, saveData: saveFormData, closeForm },
})
