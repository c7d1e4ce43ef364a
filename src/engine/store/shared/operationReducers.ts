import type { Operation } from './operations'
import { createReducer, type On } from './reducers'
import { reset, setError, setLoading, setSuccess } from './requestState'
import { SharedActionTypes } from './sharedTypes'

interface Progress {
  isLoading: boolean
  error: unknown
}

const IDLE: Progress = { isLoading: false, error: null }

/** A reducer for an operation that forgets its last result when a new request starts. */
export const freshReducer = <Fields extends object, Result>(
  { request, success, failure, reset: resetting }: Operation<unknown, Result>,
  empty: Fields,
  take: (result: Result) => Fields,
) => {
  const initial = { ...empty, ...IDLE }
  return createReducer(
    initial,
    on => [
      on(request, () => ({ ...initial, isLoading: true })),
      on(success, (_, result) => ({ ...initial, ...take(result) })),
      on(failure, (_, { error }) => ({ ...initial, error })),
    ],
    { resetBy: [resetting, SharedActionTypes.SIGN_OUT] },
  )
}

/** A reducer for an operation that keeps its last result until the next result or `atRequest`. */
export const keepingReducer = <Fields extends object, Result>(
  { request, success, failure, reset: resetting }: Operation<unknown, Result>,
  empty: Fields,
  take: (result: Result, held: Fields) => Fields & Partial<Progress>,
  atRequest?: NoInfer<Fields>,
) =>
  createReducer(
    { ...empty, ...IDLE },
    on => [
      on(request, state => ({ ...state, ...atRequest, isLoading: true, error: null })),
      on(success, (state, result) => ({ ...state, ...take(result, state), isLoading: false })),
      on(failure, (state, { error }) => ({ ...state, isLoading: false, error })),
    ],
    { resetBy: [resetting, SharedActionTypes.SIGN_OUT] },
  )

/** Initial state for `keyedCases`. */
export const NOT_ASKED = { ...IDLE, success: null as boolean | null }

/** The cases of an operation whose state, with a `success` flag, is under one key of its slice. */
export const keyedCases =
  <State extends object>(on: On<State>, initialState: State) =>
  <Key extends keyof State, Result>(
    key: Key,
    steps: Operation<unknown, Result>,
    take?: (result: Result, held: State[Key]) => Partial<State[Key]>,
  ) => [
    on(steps.request, state => setLoading(state, key)),
    on(steps.success, (state, result) => setSuccess(state, key, take?.(result, state[key]))),
    on(steps.failure, (state, { error }) => setError(state, key, error)),
    on(steps.reset, state => reset(state, initialState, key)),
  ]
