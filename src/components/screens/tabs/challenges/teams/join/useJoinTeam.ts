import { useNavigation } from '@react-navigation/native'
import { useState } from 'react'
import { useSelector } from 'react-redux'
import { ScreenNames } from '@/config/routes'
import { challengeUtils } from '@/engine/utils'
import type { Challenge, Group } from '@/engine/utils/records'
import { useTranslation } from '@/i18n'
import { useGiveWay, type ScreenNavigation } from '@/shell/navigation'
import { getConnectedUser, getStoreClientId, joinUserGroupChallenge } from '@/state'
import { useGetChallengeMixpanelProps, useRegistration } from '@/state/challenge'
import { mixpanelEvents, mixpanelParams, MixpanelService } from '@/tracking'
import { getTeamProperties } from '../team'
import { useNotice } from '../useNotice'
import { useHasTeam } from '../useUserGroupChallenge'

export interface JoinOptions {
  challenge: Challenge
  team: Group
  readAgain: () => Promise<Group | undefined>
  screenEntryPoint: string
}

export const NOTICE_TIME = 2000

/** Adds the member to the team and registers, each only if it has not happened yet. */
export const useJoinTeam = ({ challenge, readAgain, screenEntryPoint, team }: JoinOptions) => {
  const t = useTranslation()
  const notify = useNotice(NOTICE_TIME)
  const navigation = useNavigation<ScreenNavigation>()
  const clientId = useSelector(getStoreClientId) ?? undefined
  const { _id: userId = '' } = useSelector(getConnectedUser)
  const properties = useGetChallengeMixpanelProps({ challengeId: challenge._id })
  const [hasJoined, setHasJoined] = useState(false)

  const isIn = (group?: Group) => Boolean(group?.members?.some(({ _id }) => _id === userId))
  const isMember = hasJoined || isIn(team)
  const isRegisteredMember = isMember && challengeUtils.isCurrentUserRegistered(challenge)
  const hasOtherTeam = useHasTeam(challenge) && !isMember
  const fail = () => notify('error', t('global.error'))
  const showTeam = () => {
    if (!navigation.isFocused()) return
    navigation.replace(ScreenNames.CHALLENGE_MY_TEAM, {
      shouldDisplayGoToChallenge: true,
      screenEntryPoint,
    })
  }
  useGiveWay(hasOtherTeam, showTeam)
  const { isRunning, registerAfter } = useRegistration({
    challengeId: challenge._id,
    onSuccess: () => {
      notify('success', t('ds-challenges.team.join-success-message'))
      showTeam()
    },
    onFailure: fail,
  })

  const enter = async () => {
    const answer = await joinUserGroupChallenge({ clientId, groupId: team._id, userId }).catch(
      () => undefined,
    )
    // The member may have joined although the request failed.
    if (!answer?._id && !isIn(await readAgain())) {
      fail()
      return false
    }
    MixpanelService.track(mixpanelEvents.TEAM_JOIN_SUCCESS, {
      ...properties,
      ...getTeamProperties(team),
      [mixpanelParams.ENTRY_POINT]: screenEntryPoint,
    })
    setHasJoined(true)
    return true
  }
  return {
    /** True for a member of another team. The screen of that team is about to open. */
    hasOtherTeam,
    isBusy: isRunning,
    isMember,
    isRegisteredMember,
    join: () => {
      if (isRegisteredMember) showTeam()
      else registerAfter(async () => isMember || enter())
    },
  }
}
