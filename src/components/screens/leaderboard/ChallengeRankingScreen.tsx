import { ScreenNames } from '@/config/routes'
import { GroupingValues } from '@/engine/utils/filters'
import { useTranslation } from '@/i18n'
import { LoadState } from '@/shell/kit/LoadState/LoadState'
import { defineScreen, isFlagSet, readParams, type ScreenProps } from '@/shell/navigation'
import { LeaderboardView } from './view/LeaderboardView'
import { LEADERBOARD_TYPES } from './view/setUp'

const Screen = ({ route }: ScreenProps<typeof ScreenNames.CHALLENGE_RANKING>) => {
  const t = useTranslation()
  const title = t('ds-challenges.ranking.title')
  const { challengeId, challengeSingleCondition, teamId } = readParams(route, {
    challengeId: 'text',
    challengeSingleCondition: 'text',
    teamId: 'text',
  })
  const isTeamChallenge = isFlagSet(route.params?.isTeamChallenge)
  if (!challengeId) return <LoadState hasFailed onRetry={() => {}} title={title} withBack />
  return (
    <LeaderboardView
      {...{ challengeId, isTeamChallenge, teamId, title }}
      leaderboardType={LEADERBOARD_TYPES.RANKING_WITHIN_CHALLENGE}
      screenCalculationMethod="total"
      screenGrouping={GroupingValues.GROUPS_CHILDREN}
      screenSort={challengeSingleCondition}
    />
  )
}

export const ChallengeRankingScreen = defineScreen(ScreenNames.CHALLENGE_RANKING, Screen)
