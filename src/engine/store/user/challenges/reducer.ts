import type {
  ActivityTotals,
  Challenge,
  FeedItem,
  Group,
  UserChallenge,
} from '@/engine/utils/records'

import type { CreatorOf } from '../../shared/actions'
import type { PagedListState } from '../../shared/lists'
import { createReducer, update, type On } from '../../shared/reducers'
import type { RequestState } from '../../shared/requestState'
import { otherChallengeOpened, SharedActionTypes } from '../../shared/sharedTypes'
import { userChallengesActions as actions, type ListAnswer } from './actions'

type ListRequestState<Item> = PagedListState<Item> & RequestState<Item[]>

export interface UserChallengesState {
  userRegisteredChallenges: PagedListState<Challenge> & { error: boolean | null }
  registration: {
    success: true | null
    /** The server's message, or true if there is none. */
    error: string | true | null
    isLoading: boolean | null
  }
  userChallenge: { data: UserChallenge | null }
  isUserChallengeLoading: boolean
  /** Outcome of the last change to a participation. */
  hasUpdatedUserChallenge: boolean | null
  userChallengeActivities: ListRequestState<FeedItem<'activity'>>
  userChallengeActivitiesAround: ListRequestState<unknown>
  userChallengeAttempts: ListRequestState<unknown>
  userGroupChallengeContribution: RequestState<ActivityTotals>
  /** The member's team in a team challenge. */
  userGroupChallenge: { data: Group | null; isLoading: boolean | null }
}

const NO_LIST = { data: null, meta: null, error: null, isLoading: null }

export const initialState: UserChallengesState = {
  userRegisteredChallenges: { meta: null, data: null, error: false },
  registration: { success: null, error: null, isLoading: null },
  userChallenge: { data: null },
  isUserChallengeLoading: false,
  hasUpdatedUserChallenge: null,
  userChallengeActivities: NO_LIST,
  userChallengeActivitiesAround: NO_LIST,
  userChallengeAttempts: NO_LIST,
  userGroupChallengeContribution: { data: null, isLoading: null, error: null },
  userGroupChallenge: { data: null, isLoading: null },
}

const RESET_REGISTERED_CHALLENGES = { meta: null, data: null, error: null }

type Key = keyof UserChallengesState

/** Changes fields of one of the slice's records. */
const lay = <Name extends Exclude<Key, 'hasUpdatedUserChallenge' | 'isUserChallengeLoading'>>(
  state: UserChallengesState,
  key: Name,
  fields: Partial<UserChallengesState[Name]>,
) => update(state, { [key]: update(state[key], fields) })

const back = (state: UserChallengesState, ...keys: Key[]) =>
  update(state, Object.fromEntries(keys.map(key => [key, initialState[key]])))

/** The lists of a participation. Each response replaces the previous one. */
const listCases = (
  on: On<UserChallengesState>,
  key: 'userChallengeActivities' | 'userChallengeActivitiesAround' | 'userChallengeAttempts',
  creators: {
    load: CreatorOf<unknown>
    success: CreatorOf<{ data: ListAnswer<unknown> }>
    failure: CreatorOf<unknown>
  },
) => [
  on(creators.load, state => lay(state, key, { isLoading: true })),
  on(creators.success, (state, { data }) =>
    lay(state, key, { ...(data as ListAnswer<never>), isLoading: false }),
  ),
  on(creators.failure, state => lay(state, key, { error: true, isLoading: false })),
]

export const userChallengesReducer = createReducer(
  initialState,
  on => [
    on(actions.challengeRegister, state =>
      update(state, { registration: { ...initialState.registration, isLoading: true } }),
    ),
    // The participation in the store is an attempt that has ended. If it stayed, the member would
    // be offered a restart again.
    on(actions.challengeRegisterSuccess, state =>
      back(lay(state, 'registration', { success: true, isLoading: false }), 'userChallenge'),
    ),
    on(actions.challengeRegisterError, (state, failure) =>
      lay(state, 'registration', {
        error: (failure as { userMsg?: string } | undefined)?.userMsg || true,
        isLoading: false,
      }),
    ),

    on(actions.loadUserRegisteredChallengesSuccess, (state, { data, meta }) =>
      lay(state, 'userRegisteredChallenges', { data, meta }),
    ),
    on(actions.loadUserRegisteredChallengesError, (state, { error }) =>
      lay(state, 'userRegisteredChallenges', { error }),
    ),
    on(actions.resetUserRegisteredChallenges, state =>
      update(state, { userRegisteredChallenges: RESET_REGISTERED_CHALLENGES }),
    ),

    on(actions.loadUserChallenge, state => update(state, { isUserChallengeLoading: true })),
    on(actions.loadUserChallengeSuccess, (state, data) =>
      update(lay(state, 'userChallenge', { data }), { isUserChallengeLoading: false }),
    ),
    on(actions.loadUserChallengeError, state => update(state, { isUserChallengeLoading: false })),
    on(actions.updateUserChallengeSuccess, state =>
      update(state, { hasUpdatedUserChallenge: true }),
    ),
    on(actions.updateUserChallengeError, state =>
      update(state, { hasUpdatedUserChallenge: false }),
    ),

    ...listCases(on, 'userChallengeActivities', {
      load: actions.loadUserChallengeActivities,
      success: actions.loadUserChallengeActivitiesSuccess,
      failure: actions.loadUserChallengeActivitiesError,
    }),
    ...listCases(on, 'userChallengeActivitiesAround', {
      load: actions.loadUserChallengeActivitiesAround,
      success: actions.loadUserChallengeActivitiesAroundSuccess,
      failure: actions.loadUserChallengeActivitiesAroundError,
    }),
    ...listCases(on, 'userChallengeAttempts', {
      load: actions.loadUserChallengeAttempts,
      success: actions.loadUserChallengeAttemptsSuccess,
      failure: actions.loadUserChallengeAttemptsError,
    }),
    on(actions.resetUserChallengeActivities, state =>
      back(state, 'userChallengeActivities', 'userChallengeActivitiesAround'),
    ),
    on(actions.resetUserChallengeAttempts, state => back(state, 'userChallengeAttempts')),

    on(actions.loadUserGroupChallengeStats, state =>
      lay(state, 'userGroupChallengeContribution', { isLoading: true }),
    ),
    on(actions.loadUserGroupChallengeStatsSuccess, (state, { data }) =>
      lay(state, 'userGroupChallengeContribution', { data, isLoading: false }),
    ),
    on(actions.loadUserGroupChallengeStatsError, state =>
      lay(state, 'userGroupChallengeContribution', { isLoading: false, error: true }),
    ),

    on(actions.loadUserGroupChallengeRequest, state =>
      lay(state, 'userGroupChallenge', { isLoading: true }),
    ),
    on(actions.loadUserGroupChallengeSuccess, (state, data) =>
      update(state, { userGroupChallenge: { data, isLoading: false } }),
    ),
    on(actions.userGroupChallengeRequestError, state =>
      lay(state, 'userGroupChallenge', { isLoading: false }),
    ),
    on(actions.setUserGroupChallengeSuccess, (state, data) =>
      lay(state, 'userGroupChallenge', { data }),
    ),
    on(actions.resetUserGroupChallenge, state => back(state, 'userGroupChallenge')),
  ],
  {
    resetBy: [
      actions.resetUserChallenges,
      actions.resetUserGroupChallengeStats,
      otherChallengeOpened,
      SharedActionTypes.SIGN_OUT,
    ],
  },
)
