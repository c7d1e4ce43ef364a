import type { RootState } from '../getQelStore'

export const emailValidationHasError = (state: RootState) => state.emailValidation.hasError
