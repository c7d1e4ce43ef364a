import type { Languages } from '@/engine/utils/display'
import type { Challenge, PageMeta } from '@/engine/utils/records'

import { failure, request, signal, type CreatorOf } from '../shared/actions'
import { SharedActionTypes } from '../shared/sharedTypes'

export interface ClientListRequest extends Languages {
  clientId: string
  skip?: number
  limit?: number
  search?: string
}

export interface RegisteredListRequest extends Languages {
  clientId: string
  userId: string
  skip?: number
  limit?: number
}

export interface PromotedListRequest extends Languages {
  clientId: string
}

const resetActiveChallenges = signal('RESET_ACTIVE_CHALLENGES')
const resetCurrentChallenges = signal('RESET_CURRENT_CHALLENGES')
const resetNextChallenges = signal('RESET_NEXT_CHALLENGES')
const resetFinishedChallenges = signal('RESET_FINISHED_CHALLENGES')
const resetRegisteredCurrentChallenges = signal('RESET_REGISTERED_CURRENT_CHALLENGES')
const resetAllChallenges = signal('RESET_ALL_CHALLENGES')
/** The lists contain their texts in one language only. */
const changeLanguage = signal(SharedActionTypes.LANGUAGE_CHANGED)

const listActions = <Request>(type: string, ...resets: CreatorOf<unknown>[]) => ({
  load: request<Request>(type),
  success: request<{ data?: Challenge[]; meta?: PageMeta }>(`${type}_SUCCESS`),
  failure: failure(`${type}_ERROR`),
  /** Actions that empty the list and cancel its loading. */
  resets: [...resets, resetAllChallenges, changeLanguage],
})

/** The actions of each list, by its key in the state. */
export const lists = {
  activeChallenges: listActions<ClientListRequest>('LOAD_ACTIVE_CHALLENGES', resetActiveChallenges),
  currentChallenges: listActions<ClientListRequest>(
    'LOAD_CURRENT_CHALLENGES',
    resetCurrentChallenges,
  ),
  nextChallenges: listActions<ClientListRequest>('LOAD_NEXT_CHALLENGES', resetNextChallenges),
  finishedChallenges: listActions<ClientListRequest>(
    'LOAD_FINISHED_CHALLENGES',
    resetFinishedChallenges,
  ),
  registeredCurrentChallenges: listActions<RegisteredListRequest>(
    'LOAD_REGISTERED_CURRENT_CHALLENGES',
    resetRegisteredCurrentChallenges,
  ),
  registeredFinishedChallenges: listActions<RegisteredListRequest>(
    'LOAD_REGISTERED_FINISHED_CHALLENGES',
  ),
  promoteChallenges: listActions<PromotedListRequest>('LOAD_PROMOTE_CHALLENGES'),
}

export const challengesActions = {
  loadActiveChallenges: lists.activeChallenges.load,
  loadActiveChallengesSuccess: lists.activeChallenges.success,
  loadActiveChallengesError: lists.activeChallenges.failure,
  resetActiveChallenges,
  loadCurrentChallenges: lists.currentChallenges.load,
  loadCurrentChallengesSuccess: lists.currentChallenges.success,
  loadCurrentChallengesError: lists.currentChallenges.failure,
  resetCurrentChallenges,
  loadNextChallenges: lists.nextChallenges.load,
  loadNextChallengesSuccess: lists.nextChallenges.success,
  loadNextChallengesError: lists.nextChallenges.failure,
  resetNextChallenges,
  loadFinishedChallenges: lists.finishedChallenges.load,
  loadFinishedChallengesSuccess: lists.finishedChallenges.success,
  loadFinishedChallengesError: lists.finishedChallenges.failure,
  resetFinishedChallenges,
  loadRegisteredCurrentChallenges: lists.registeredCurrentChallenges.load,
  loadRegisteredCurrentChallengesSuccess: lists.registeredCurrentChallenges.success,
  loadRegisteredCurrentChallengesError: lists.registeredCurrentChallenges.failure,
  resetRegisteredCurrentChallenges,
  loadRegisteredFinishedChallenges: lists.registeredFinishedChallenges.load,
  loadRegisteredFinishedChallengesSuccess: lists.registeredFinishedChallenges.success,
  loadRegisteredFinishedChallengesError: lists.registeredFinishedChallenges.failure,
  loadPromoteChallenges: lists.promoteChallenges.load,
  loadPromoteChallengesSuccess: lists.promoteChallenges.success,
  loadPromoteChallengesError: lists.promoteChallenges.failure,
  resetAllChallenges,
}
