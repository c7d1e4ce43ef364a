import { combineReducers } from 'redux'

import type { Challenge } from '@/engine/utils/records'

import { signal } from '../shared/actions'
import { appendNew, type PagedListState } from '../shared/lists'
import { createReducer, update } from '../shared/reducers'
import { SharedActionTypes } from '../shared/sharedTypes'
import { lists } from './actions'

export type ChallengeListName = keyof typeof lists
export type ChallengeListState = PagedListState<Challenge> & { error: unknown; isLoading: boolean }

const EMPTY: ChallengeListState = { data: null, meta: null, error: false, isLoading: false }

const listReducer = (name: ChallengeListName) =>
  createReducer(
    EMPTY,
    on => [
      on<unknown>(lists[name].load, state => update(state, { error: false, isLoading: true })),
      on(lists[name].success, (state, { data, meta }) => ({
        data: appendNew(state.data, data),
        meta: meta ?? null,
        error: false,
        isLoading: false,
      })),
      on(lists[name].failure, (state, { error }) => update(state, { error, isLoading: false })),
      // Signing out cancels the loading. If `isLoading` stayed true, the next member's screens
      // would wait for it.
      on(signal(SharedActionTypes.SIGN_OUT), state => update(state, { isLoading: false })),
    ],
    { resetBy: lists[name].resets },
  )

export const challengesReducer = combineReducers({
  activeChallenges: listReducer('activeChallenges'),
  currentChallenges: listReducer('currentChallenges'),
  nextChallenges: listReducer('nextChallenges'),
  finishedChallenges: listReducer('finishedChallenges'),
  registeredCurrentChallenges: listReducer('registeredCurrentChallenges'),
  registeredFinishedChallenges: listReducer('registeredFinishedChallenges'),
  promoteChallenges: listReducer('promoteChallenges'),
})

export type ChallengesState = Record<ChallengeListName, ChallengeListState>

export const initialState: ChallengesState = challengesReducer(undefined, { type: '' })
