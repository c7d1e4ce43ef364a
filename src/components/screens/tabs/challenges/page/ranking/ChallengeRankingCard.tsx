import { ScreenNames } from '@/config/routes'
import { challengeUtils } from '@/engine/utils'
import type { Challenge } from '@/engine/utils/records'
import { useOpenScreen } from '@/shell/navigation'
import { useGetChallengeMixpanelProps } from '@/state/challenge'
import { mixpanelEvents, MixpanelService } from '@/tracking'
import { useGroupChallengeContribution } from '../useGroupChallengeContribution'
import {
  Finished,
  NotStarted,
  Started,
  StartedIndividualInfinite,
  StartedWithActivity,
} from './rankingViews'

/** Shows where the member's group stands in a group challenge or one without objective. */
export const ChallengeRankingCard = ({ challenge }: { challenge: Challenge }) => {
  const openScreen = useOpenScreen()
  const challengeId = challenge._id
  const challengeSingleCondition = challengeUtils.getSingleCondition(challenge.conditions)
  const properties = useGetChallengeMixpanelProps({ challengeId })
  const { groupContribution: progression } = useGroupChallengeContribution({
    challenge,
    challengeId,
    challengeSingleCondition,
  })

  const isOfGroups = challengeUtils.isGroupChallenge(challenge)
  if (!isOfGroups && !challengeUtils.isInfinite(challenge)) return null
  if (challengeUtils.isTeamChallenge(challenge)) return null

  const state = challengeUtils.getChallengeState(challenge)
  if (state.startsWith('not_started')) return isOfGroups ? <NotStarted /> : null
  if (state === 'unknown') {
    return !isOfGroups && progression ? (
      <StartedIndividualInfinite progression={progression} />
    ) : null
  }
  if (!challengeUtils.isApplicableToGeneralRanking(challenge)) return null

  const openRanking = () => {
    MixpanelService.track(mixpanelEvents.CHALLENGE_RANKING_CLICKED, properties)
    openScreen(ScreenNames.CHALLENGE_RANKING, { challengeId, challengeSingleCondition })
  }
  if (state.startsWith('finished')) {
    return <Finished onButtonPress={openRanking} progression={progression} />
  }
  return progression ? (
    <StartedWithActivity onButtonPress={openRanking} progression={progression} />
  ) : (
    <Started onButtonPress={openRanking} />
  )
}
