import type { CreatorOf } from './actions'

/** One kind of request: its last answer, its last failure, and whether it is under way. */
export interface RequestState<Data, Failure = unknown> {
  data: Data | null
  error: Failure | null
  isLoading: boolean | null
}

/** The type of a creator's actions. */
export const getType = (creator: CreatorOf<unknown>) => (creator as () => { type: string })().type

/** Updates of a state that keeps the state of one request under each of its keys. */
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
