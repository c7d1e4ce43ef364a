import type { UnknownAction } from 'redux'

import type { CreatorOf } from './actions'
import { getType, type RequestState } from './requestState'

type Apply<State, Payload> = (state: State, payload: Payload) => State

type Case<State> = readonly [type: string, apply: Apply<State, UnknownAction>]

/** Declares how the actions of one creator change the state. */
export type On<State> = <Payload>(
  creator: CreatorOf<Payload>,
  apply: Apply<State, Payload>,
) => Case<State>

interface Options {
  /** Actions that restore the initial state, by creator or type. */
  resetBy?: (CreatorOf<unknown> | string)[]
}

/** Creates a reducer from a list of cases. For any other action, it returns the same state. */
export const createReducer = <State>(
  initialState: State,
  listCases: (on: On<State>) => Case<State>[],
  { resetBy = [] }: Options = {},
) => {
  const cases = new Map(
    listCases((creator, apply) => [
      getType(creator),
      (state, { payload }) => apply(state, payload as never),
    ]),
  )
  for (const reset of resetBy) {
    cases.set(typeof reset === 'string' ? reset : getType(reset), () => initialState)
  }

  return (state: State = initialState, action: UnknownAction): State => {
    const apply = cases.get(action.type)
    return apply ? apply(state, action) : state
  }
}

/** Returns the state with the given fields changed, or the same object if that changes nothing. */
export const update = <State extends object>(state: State, fields: Partial<State>): State =>
  (Object.keys(fields) as (keyof State)[]).some(key => !Object.is(state[key], fields[key]))
    ? { ...state, ...fields }
    : state

/** The cases of one request. Its data stays until a response replaces it. */
export const requestCases = <State extends RequestState<unknown>>(
  on: On<State>,
  creators: {
    load: CreatorOf<unknown>
    success: CreatorOf<Pick<State, 'data'>>
    failure: CreatorOf<{ error: unknown }>
  },
) => [
  on(creators.load, state => update(state, { isLoading: true } as Partial<State>)),
  on(creators.success, (state, { data }) =>
    update(state, { isLoading: false, data } as Partial<State>),
  ),
  on(creators.failure, (state, { error }) =>
    update(state, { isLoading: false, error } as Partial<State>),
  ),
]
