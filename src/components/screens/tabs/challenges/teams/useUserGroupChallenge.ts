import { useCallback, useEffect } from 'react'
import { useSelector } from 'react-redux'
import { userChallengesActions, userChallengesSelectors } from '@/engine/store'
import { challengeUtils } from '@/engine/utils'
import type { Challenge } from '@/engine/utils/records'
import { getConnectedUser, getStoreClientId, useQelStore, type RootState } from '@/state'

const {
  getIsUserGroupChallengeLoadingSelector: getIsTeamLoading,
  getUserChallengeDataSelector: getParticipation,
  getUserChallengeLoadingSelector: getIsParticipationLoading,
  getUserGroupChallengeDataSelector: getTeam,
} = userChallengesSelectors

/**
 * Returns the member's team in the challenge that the store contains. Loads the team when it, or
 * its members, are missing.
 */
export const useUserGroupChallenge = (challenge: Challenge) => {
  const store = useQelStore()
  const team = useSelector(getTeam)
  const teamId = useSelector(getTeamId)
  const load = useLoadTeam(challenge._id)

  const isOfTeams = challengeUtils.isTeamChallenge(challenge)
  const missing = team ? !team.members && 'members' : 'team'
  useEffect(() => {
    // The challenge's page and a screen above it both use this hook, but only one of them has to
    // load the team.
    if (isOfTeams && teamId && missing && !getIsTeamLoading(store.getState())) load()
  }, [isOfTeams, load, missing, store, teamId])

  return team ?? undefined
}

/**
 * Returns a function that loads the member's team or, while its id is unknown, the participation
 * that contains it.
 */
export const useLoadTeam = (challengeId: string) => {
  const store = useQelStore()
  return useCallback(() => {
    const state = store.getState()
    const id = getTeamId(state)
    store.dispatch(
      id
        ? userChallengesActions.loadUserGroupChallengeRequest({
            resourceType: 'challenge',
            resourceId: challengeId,
            id,
            withMembers: true,
          })
        : userChallengesActions.loadUserChallenge({
            challengeId,
            clientId: getStoreClientId(state) ?? '',
            userId: getConnectedUser(state)._id ?? '',
          }),
    )
  }, [challengeId, store])
}

/** Whether the member is registered with a team, so that they can neither create nor join another. */
export const useHasTeam = (challenge: Challenge) => {
  const teamId = useSelector(getTeamId) ?? challenge.userChallenge?.teamChallenge
  return Boolean(teamId) && challengeUtils.isCurrentUserRegistered(challenge)
}

/**
 * Returns the id of the member's team. Right after its creation a team is in the store, but in no
 * participation yet.
 */
const getTeamId = (state: RootState) =>
  getParticipation(state)?.teamChallenge ?? getTeam(state)?._id

/**
 * Returns whether the team with its members is still expected. False after a failure, and for a
 * member without a team.
 */
export const getIsTeamAwaited = (state: RootState) => {
  if (getTeam(state)?.members) return false
  return getTeamId(state)
    ? getIsTeamLoading(state) !== false
    : Boolean(getIsParticipationLoading(state))
}
