import type { CreatorOf } from './actions'

/** One kind of request: its last response, its last error, and whether it is pending. */
export interface RequestState<Data, Failure = unknown> {
  data: Data | null
  error: Failure | null
  isLoading: boolean | null
}

/** The type of a creator's actions. */
export const getType = (creator: CreatorOf<unknown>) => (creator as () => { type: string })().type

/** Marks a request as loading, in a state that contains one request under each key. */
export const setLoading = <State extends object>(state: State, key: keyof State): State =>
  lay(state, key, { isLoading: true, success: null, error: null })

export const setSuccess = <State extends object>(
  state: State,
  key: keyof State,
  fields: object = {},
): State => lay(state, key, { ...fields, isLoading: false, success: true })

export const setError = <State extends object>(
  state: State,
  key: keyof State,
  error: unknown,
): State => lay(state, key, { isLoading: false, error })

export const reset = <State extends object>(
  state: State,
  initialState: State,
  key: keyof State,
): State => ({ ...state, [key]: initialState[key] })

const lay = <State extends object>(state: State, key: keyof State, fields: object): State => ({
  ...state,
  [key]: { ...state[key], ...fields },
})
