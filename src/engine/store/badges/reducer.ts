import type { ChallengeBadge } from '@/engine/utils/records'

import type { CreatorOf } from '../shared/actions'
import { append, EMPTY_LIST, type PagedListState } from '../shared/lists'
import { createReducer, update, type On } from '../shared/reducers'
import { SharedActionTypes } from '../shared/sharedTypes'
import { badgesActions as actions, type BadgesPage, type BadgesRequest } from './actions'

export type BadgeListName = 'userStandardBadges' | 'userAllBadges' | 'userRaceBadges'

export type BadgesState = Record<BadgeListName, PagedListState<ChallengeBadge>> &
  Record<`${BadgeListName}Error`, boolean> &
  /** The member whose badges were requested last. */
  Record<`${BadgeListName}UserId`, string | null>

export const initialState: BadgesState = {
  userStandardBadges: EMPTY_LIST,
  userStandardBadgesError: false,
  userStandardBadgesUserId: null,
  userAllBadges: EMPTY_LIST,
  userAllBadgesError: false,
  userAllBadgesUserId: null,
  userRaceBadges: EMPTY_LIST,
  userRaceBadgesError: false,
  userRaceBadgesUserId: null,
}

const listCases = <Name extends BadgeListName>(
  on: On<BadgesState>,
  list: Name,
  creators: {
    load: CreatorOf<BadgesRequest>
    success: CreatorOf<Record<Name, BadgesPage>>
    failure: CreatorOf<{ error: boolean }>
    reset: CreatorOf<unknown>
  },
) => [
  on(creators.load, (state, payload) =>
    update(state, { [`${list}Error`]: false, [`${list}UserId`]: payload?.userId ?? null }),
  ),
  on(creators.success, (state, { [list]: page }) =>
    update(state, {
      [list]: { meta: page.meta ?? null, data: append(state[list].data, page.data) },
    }),
  ),
  on(creators.failure, (state, { error }) => update(state, { [`${list}Error`]: error })),
  on(creators.reset, state =>
    update(state, { [list]: EMPTY_LIST, [`${list}Error`]: false, [`${list}UserId`]: null }),
  ),
]

export const badgesReducer = createReducer(
  initialState,
  on => [
    ...listCases(on, 'userStandardBadges', {
      load: actions.loadUserStandardBadges,
      success: actions.loadUserStandardBadgesSuccess,
      failure: actions.loadUserStandardBadgesError,
      reset: actions.resetUserStandardBadges,
    }),
    ...listCases(on, 'userAllBadges', {
      load: actions.loadUserAllBadges,
      success: actions.loadUserAllBadgesSuccess,
      failure: actions.loadUserAllBadgesError,
      reset: actions.resetUserAllBadges,
    }),
    ...listCases(on, 'userRaceBadges', {
      load: actions.loadUserRaceBadges,
      success: actions.loadUserRaceBadgesSuccess,
      failure: actions.loadUserRaceBadgesError,
      reset: actions.resetUserRaceBadges,
    }),
  ],
  { resetBy: [SharedActionTypes.SIGN_OUT] },
)
