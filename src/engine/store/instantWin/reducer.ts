import { combineReducers } from 'redux'

import type { InstantWinPrize, InstantWinPrizesCount } from '@/engine/utils/records'

import { append, type PagedListState } from '../shared/lists'
import { createReducer, requestCases, update } from '../shared/reducers'
import type { RequestState } from '../shared/requestState'
import { otherChallengeOpened, SharedActionTypes } from '../shared/sharedTypes'
import { instantWinActions as actions } from './actions'

type Winner = NonNullable<InstantWinPrize['user']>

export interface HasWonState {
  /** null until the first response. Keeps its value while a new request is pending. */
  isWon: boolean | null
  error: unknown
  isLoading: boolean | null
  /** Status of the last request. */
  status: 'loading' | 'answered' | 'failed' | null
}

export interface WinnersState extends RequestState<Winner[]>, PagedListState<Winner> {
  /** Prizes received since the first page, won or not: the `skip` of the next page. */
  receivedPrizes: number | null
}

export const initialPrizesState: RequestState<InstantWinPrizesCount> = {
  data: null,
  error: null,
  isLoading: null,
}

export const initialHasWonInstantWinState: HasWonState = {
  isWon: null,
  error: null,
  isLoading: null,
  status: null,
}

export const initialWinnersState: WinnersState = {
  data: null,
  error: null,
  isLoading: null,
  meta: null,
  receivedPrizes: null,
}

export const instantWinState = {
  prizes: initialPrizesState,
  hasWonInstantWin: initialHasWonInstantWinState,
  winners: initialWinnersState,
}

const options = {
  resetBy: [actions.resetInstantWinData, otherChallengeOpened, SharedActionTypes.SIGN_OUT],
}

const prizes = createReducer(
  initialPrizesState,
  on =>
    requestCases(on, {
      load: actions.loadInstantWinPrizes,
      success: actions.loadInstantWinPrizesSuccess,
      failure: actions.loadInstantWinPrizesError,
    }),
  options,
)

const hasWonInstantWin = createReducer(
  initialHasWonInstantWinState,
  on => [
    on(actions.loadInstantWinUserPrizes, state =>
      update(state, { isLoading: true, status: 'loading' }),
    ),
    on(actions.loadInstantWinUserPrizesSuccess, (state, { data }) =>
      update(state, { isWon: data[0]?.isWon === true, isLoading: false, status: 'answered' }),
    ),
    on(actions.loadInstantWinUserPrizesError, (state, { error }) =>
      update(state, { error, isLoading: false, status: 'failed' }),
    ),
  ],
  options,
)

const winners = createReducer(
  initialWinnersState,
  on => [
    on(actions.loadInstantWinAllPrizes, state => update(state, { isLoading: true })),
    on(actions.loadInstantWinAllPrizesSuccess, (state, { data, meta, isFirstPage }) => {
      const earlier = isFirstPage ? initialWinnersState : state
      return update(state, {
        data: append(
          earlier.data,
          data.flatMap(({ isWon, user }) => (isWon && user ? [user] : [])),
        ),
        meta: meta ?? null,
        receivedPrizes: (earlier.receivedPrizes ?? 0) + data.length,
        isLoading: false,
      })
    }),
    on(actions.loadInstantWinAllPrizesError, state =>
      update(state, { error: true, isLoading: false }),
    ),
  ],
  options,
)

export const instantWinReducers = combineReducers({ prizes, hasWonInstantWin, winners })

export type InstantWinState = typeof instantWinState

export default instantWinReducers
