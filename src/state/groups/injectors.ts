import { useContext, useEffect } from 'react'
import { useSelector } from 'react-redux'
import { getUserGroupParams } from '@/utils/members'
import type { AppThunk, RootState } from '../getQelStore'
import { compose } from '../shared/compose'
import { createInjector } from '../shared/createInjector'
import { useQelStore } from '../storeHooks'
import { getStreamAppToken } from '../users/account'
import * as users from '../users/selectors'
import { getGroupMeta } from './groupMeta'
import { getMore, getUserRootGroupStatistics, selectLeaderboard } from './leaderboards'
import { getGroups } from './lookups'
import { selectOwnPosition, selectPosition } from './positions'
import { getUserRootGroup } from './rootGroup'
import * as selectors from './selectors'
import { TeamContext, withTeamContext } from './teamContext'

/** Loads the member's company when the screen mounts, and again when the member's group changes. */
export const useCompanyLoads = () => {
  const { dispatch } = useQelStore()
  const groupId = useSelector(getOwnGroupId)
  const changes = useSelector(getGroupChanges)
  useEffect(() => {
    dispatch(loadCompany())
    dispatch(loadFeedToken())
  }, [dispatch, groupId, changes])
}

export const injectGroup = createInjector({
  state: (state: RootState) => ({
    leaderboard: selectors.getLeaderboards(state),
    userFeatures: users.getFeatures(state),
    loading: selectors.loading(state),
    rootGroup: selectors.getUserRootGroup(state),
    rootGroupStatistics: selectors.getUserRootGroupStatistics(state),
    selected: selectors.selected(state),
    user: users.getConnectedUser(state),
    streamAppToken: users.getStreamAppToken(state),
  }),
  actions: {
    getMore,
    getUserRootGroup,
    getUserRootGroupStatistics,
    selectLeaderboard,
    getGroups,
    getStreamAppToken,
  },
  useEffects: useCompanyLoads,
})

/** Loads the ranking position of the member's team, unless the store already holds it. */
export const injectGroupPosition = compose(
  withTeamContext,
  createInjector({
    state: (state: RootState) => ({
      positionByGroups: selectors.positionByGroups(state),
      positionByUsers: selectors.positionByUsers(state),
      teamInit: selectors.getTeamInit(state),
      user: users.getConnectedUser(state),
      userHasGroup: users.userHasGroup(state),
    }),
    actions: { selectPosition },
    useEffects: () => {
      const { dispatch, getState } = useQelStore()
      const groupId = useSelector(getOwnGroupId)
      const changes = useSelector(getGroupChanges)
      const hasSingleLevelGroups = useContext(TeamContext)?.ranking?.hasSingleLevelGroups
      useEffect(() => {
        const state = getState()
        const isHeld =
          selectors.getTeamInit(state) && selectors.getPositionTeamId(state) === groupId
        if (!isHeld) dispatch(selectOwnPosition(hasSingleLevelGroups))
      }, [dispatch, getState, groupId, changes, hasSingleLevelGroups])
    },
  }),
)

/**
 * Loads the name, size and ranking position of the member's team, unless the store holds the
 * `groupMeta` that the screen needs.
 */
export const injectGroupMeta = createInjector({
  state: (state: RootState, { route }) => {
    const { group } = (route?.params ?? {}) as { group?: { _id?: string } }
    return {
      groupMeta: selectors.getGroupMeta(group?._id)(state),
      subTeamDataLoading: selectors.subTeamDataLoading(state),
      user: users.getConnectedUser(state),
    }
  },
  actions: { getGroupMeta },
  useEffects: ({ getGroupMeta: load, groupMeta, user }) => {
    const { groupId, parentId } = getUserGroupParams({ user, params: ['groupId', 'parentId'] })
    const isHeld = Boolean(groupMeta)
    useEffect(() => {
      if (!isHeld) load({ groupId, parentId })
    }, [groupId, isHeld, load, parentId])
  },
})

const getOwnGroupId = (state: RootState) => users.getUserSubTeam(state)?._id

/**
 * Counts the changes of group. Each clears the slice shortly after the member's record has the new
 * group, so data loaded in between must be loaded again.
 */
const getGroupChanges = ({ groups }: RootState) => groups.changes

export const loadCompany = (): AppThunk<void> => (dispatch, getState) => {
  const group = users.getUserSubTeam(getState())
  if (!group) return
  const companyId = group.parent || group._id
  dispatch(getUserRootGroup(group))
  dispatch(getUserRootGroupStatistics(companyId))
  if (group.code) dispatch(getGroups({ code: group.code }))
  dispatch(
    selectLeaderboard({ groupId: companyId, leaderboard: group.parent ? 'groups' : 'users' }),
  )
}

const loadFeedToken = (): AppThunk<void> => (dispatch, getState) => {
  const state = getState()
  const { _id: userId } = users.getConnectedUser(state)
  const isWanted = users.getFeatures(state).teamInteraction?.isEnabled
  const isAskedFor =
    users.getStreamAppToken(state) || users.getStreamAppTokenStatus(state) === 'loading'
  if (userId && isWanted && !isAskedFor) dispatch(getStreamAppToken({ userId }))
}
