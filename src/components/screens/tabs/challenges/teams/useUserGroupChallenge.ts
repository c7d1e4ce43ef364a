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

/** The member's team in the challenge that the store holds. Loads it when it, or its members, are missing. */
export const useUserGroupChallenge = (challenge: Challenge) => {
  const store = useQelStore()
  const team = useSelector(getTeam)
  const teamId = useSelector(getTeamId)
  const load = useLoadTeam(challenge._id)

  const isOfTeams = challengeUtils.isTeamChallenge(challenge)
  const missing = team ? !team.members && 'members' : 'team'
  useEffect(() => {
    // The page and a screen over it both want the team.
    if (isOfTeams && teamId && missing && !getIsTeamLoading(store.getState())) load()
  }, [isOfTeams, load, missing, store, teamId])

  return team ?? undefined
}

/** Loads the member's team, or else the participation that names it. */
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

/** A team that has just been founded is held before any participation names it. */
export const getTeamId = (state: RootState) =>
  getParticipation(state)?.teamChallenge ?? getTeam(state)?._id

/** Whether the team with its members is still to come, as opposed to having failed or not existing. */
export const getIsTeamAwaited = (state: RootState) => {
  if (getTeam(state)?.members) return false
  return getTeamId(state)
    ? getIsTeamLoading(state) !== false
    : Boolean(getIsParticipationLoading(state))
}
