import { createSelector } from 'reselect'
import type { Group, User } from '@/engine/utils/records'
import { getClientFeatures, getDefaultMeasurementSystem } from '../clientApp/selectors'
import type { RootState } from '../getQelStore'

export { getUserLanguage } from '@/i18n'

type State = Pick<RootState, 'users'>

/** The signed-in member; an empty record, without `_id`, while there is none. */
export const getConnectedUser = ({ users }: State) => users.connected

export const loading = ({ users }: State) => users.loading
export const getIsLoadingUser = ({ users }: State) => users.isLoadingUser
export const getIsFetchingUser = ({ users }: State) => users.isFetchingUser
export const getIsLoadingUserError = ({ users }: State) => users.isLoadingUserError
export const getIsFetchingUserError = ({ users }: State) => users.isFetchingUserError
/** Whether the last load could not find out if the member is signed in. */
export const getIsUserUnsettled = ({ users }: State) => users.isUnsettled
export const getDistinctId = ({ users }: State) => users.distinctId
export const getStreamAppToken = ({ users }: State) => users.streamAppToken
export const getStreamAppTokenStatus = ({ users }: State) => users.streamAppTokenStatus

export const isCurrentUser =
  ({ userId }: { userId?: string }) =>
  (state: State) =>
    getConnectedUser(state)._id === userId
export const isAdminUser = (state: State) => Boolean(getConnectedUser(state).roles?.length)
export const userHasCity = (state: State) => Boolean(getConnectedUser(state).locations?.city)

// The membership

export const getUserSettings = (state: State) => getConnectedUser(state).client?.settings
export const getClientMetadata = (state: State) =>
  getConnectedUser(state).client?.information?.metadata
export const getNewsletterNotifications = (state: State) => getUserSettings(state)?.newsletter
export const getUserPushNotificationsSettings = (state: State) => getUserSettings(state)?.push
export const getUserMessagePushStatus = (state: State) =>
  getUserPushNotificationsSettings(state)?.teamMessage ?? true
export const getUserActivityPushStatus = (state: State) =>
  getUserPushNotificationsSettings(state)?.activity ?? true
export const getUserMeasurementSystem = (state: State & Pick<RootState, 'clientApp'>) =>
  getUserSettings(state)?.measurement || getDefaultMeasurementSystem(state) || 'metric'

// The groups: the first one is the member's own, its `groupParent` the company

export const userHasGroup = (state: State) => Boolean(getConnectedUser(state).groups?.length)
export const getUserSubTeam = (state: State) => groupOf(getConnectedUser(state))
export const getUserGroupCreatedAt = (state: State) =>
  getConnectedUser(state).groups?.[0]?.createdAt
export const getUserParentGroup = (state: State) => getUserSubTeam(state)?.groupParent
export const getUserParentGroupId = (state: State) =>
  getUserParentGroup(state)?._id || getUserSubTeam(state)?._id

const groupOf = ({ groups }: Partial<User>): Group | undefined => groups?.[0]?.group

/**
 * The client's features. Those of the company override them, and those of the member's group
 * override both.
 */
export const getFeatures = createSelector(
  [getClientFeatures, getConnectedUser],
  (clientFeatures, user) => {
    const group = groupOf(user)
    return group
      ? { ...clientFeatures, ...group.groupParent?.features, ...group.features }
      : clientFeatures
  },
)

const NONE = {}

export const getSplitTesting = (state: RootState): Record<string, unknown> =>
  getFeatures(state).splitTesting ?? NONE

/** Whether no member is loaded, although somebody may be signed in. */
export const isUserMissing = (state: State) =>
  !getConnectedUser(state)._id && Boolean(getIsUserUnsettled(state))
