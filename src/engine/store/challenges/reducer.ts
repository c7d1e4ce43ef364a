import { combineReducers } from 'redux'

import type { Challenge } from '@/engine/utils/records'

import type { CreatorOf } from '../shared/actions'
import { appendNew, type PagedListState } from '../shared/lists'
import { createReducer, update } from '../shared/reducers'
import { challengesActions, lists } from './actions'

export type ChallengeListName = keyof typeof lists
export type ChallengeListState = PagedListState<Challenge> & { error: unknown }

const EMPTY: ChallengeListState = { data: null, meta: null, error: false }

const listReducer = (name: ChallengeListName, ...resets: CreatorOf<unknown>[]) =>
  createReducer(
    EMPTY,
    on => [
      on(lists[name].success, (state, { data, meta }) => ({
        data: appendNew(state.data, data),
        meta: meta ?? null,
        error: false,
      })),
      on(lists[name].failure, (state, { error }) => update(state, { error })),
    ],
    { resetBy: [...resets, challengesActions.resetAllChallenges] },
  )

export const challengesReducer = combineReducers({
  activeChallenges: listReducer('activeChallenges', challengesActions.resetActiveChallenges),
  currentChallenges: listReducer('currentChallenges', challengesActions.resetCurrentChallenges),
  nextChallenges: listReducer('nextChallenges', challengesActions.resetNextChallenges),
  finishedChallenges: listReducer('finishedChallenges', challengesActions.resetFinishedChallenges),
  registeredCurrentChallenges: listReducer(
    'registeredCurrentChallenges',
    challengesActions.resetRegisteredCurrentChallenges,
  ),
  registeredFinishedChallenges: listReducer('registeredFinishedChallenges'),
  promoteChallenges: listReducer('promoteChallenges'),
})

export type ChallengesState = Record<ChallengeListName, ChallengeListState>

export const initialState: ChallengesState = challengesReducer(undefined, { type: '' })
