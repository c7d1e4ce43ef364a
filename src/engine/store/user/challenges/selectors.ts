import type { RequestState } from '../../shared/requestState'
import type { UserChallengesState } from './reducer'

interface State {
  user: { challenges: UserChallengesState }
}

/** Reads the slice, which may be missing. */
const read =
  <Value>(field: (state: Partial<UserChallengesState>) => Value) =>
  (state: State) =>
    field(userChallengesStateSelector(state) ?? {})

/** While the next request is pending, `error` still contains the previous failure. */
const hasFailed = (request?: RequestState<unknown>) =>
  Boolean(request?.error) && !request?.isLoading

export const userChallengesStateSelector = ({ user }: State) => user?.challenges

export const userRegisteredChallengesSelector = read(state => state.userRegisteredChallenges)
export const userRegisteredChallengesDataSelector = read(
  state => state.userRegisteredChallenges?.data ?? null,
)
const userRegisteredChallengesMetaSelector = read(
  state => state.userRegisteredChallenges?.meta ?? null,
)
const userRegisteredChallengesHasNextSelector = read(
  state => state.userRegisteredChallenges?.meta?.hasNext ?? null,
)
export const userRegisteredChallengesErrorSelector = read(
  state => state.userRegisteredChallenges?.error ?? null,
)

/** The registration state, which is a new object for each request. */
const getUserRegistrationSelector = read(state => state.registration)
export const getUserRegistrationSuccessSelector = read(state => state.registration?.success)
export const getUserRegistrationErrorSelector = read(state => state.registration?.error)
export const getUserRegistrationLoadingSelector = read(state => state.registration?.isLoading)

export const getUserChallengeDataSelector = read(state => state.userChallenge?.data)
const getUserChallengeLoadingSelector = read(state => state.isUserChallengeLoading)
export const getUpdateUserChallengeSuccess = read(state => state.hasUpdatedUserChallenge)
export const getUserChallengeActivitiesDataSelector = read(
  state => state.userChallengeActivities?.data,
)
export const getUserChallengeActivitiesLoadingSelector = read(
  state => state.userChallengeActivities?.isLoading,
)
const getUserChallengeActivitiesFailedSelector = read(state =>
  hasFailed(state.userChallengeActivities),
)
export const getUserChallengeActivitiesAroundDataSelector = read(
  state => state.userChallengeActivitiesAround?.data,
)
export const getUserChallengeActivitiesAroundLoadingSelector = read(
  state => state.userChallengeActivitiesAround?.isLoading,
)
export const getUserChallengeAttemptsDataSelector = read(state => state.userChallengeAttempts?.data)
export const getUserGroupChallengeContributionDataSelector = read(
  state => state.userGroupChallengeContribution?.data,
)
export const getUserGroupChallengeContributionLoadingSelector = read(
  state => state.userGroupChallengeContribution?.isLoading,
)
const getUserGroupChallengeContributionFailedSelector = read(state =>
  hasFailed(state.userGroupChallengeContribution),
)
export const getUserGroupChallengeSelector = read(state => state.userGroupChallenge)
export const getUserGroupChallengeDataSelector = read(state => state.userGroupChallenge?.data)
export const getIsUserGroupChallengeLoadingSelector = read(
  state => state.userGroupChallenge?.isLoading,
)
/** Always undefined: the store does not keep the outcome of a team request. */
export const getUserGroupChallengeRequestResult = (_state: State) => undefined

export const userChallengesSelectors = {
  userRegisteredChallengesSelector,
  userRegisteredChallengesDataSelector,
  userRegisteredChallengesMetaSelector,
  userRegisteredChallengesHasNextSelector,
  getUserRegistrationSelector,
  getUserRegistrationSuccessSelector,
  getUserRegistrationErrorSelector,
  getUserRegistrationLoadingSelector,
  getUserChallengeDataSelector,
  getUserChallengeLoadingSelector,
  getUpdateUserChallengeSuccess,
  getUserChallengeActivitiesDataSelector,
  getUserChallengeActivitiesLoadingSelector,
  getUserChallengeActivitiesFailedSelector,
  getUserChallengeActivitiesAroundDataSelector,
  getUserChallengeActivitiesAroundLoadingSelector,
  getUserChallengeAttemptsDataSelector,
  getUserGroupChallengeContributionDataSelector,
  getUserGroupChallengeContributionLoadingSelector,
  getUserGroupChallengeContributionFailedSelector,
  getUserGroupChallengeSelector,
  getUserGroupChallengeDataSelector,
  getIsUserGroupChallengeLoadingSelector,
  getUserGroupChallengeRequestResult,
}
