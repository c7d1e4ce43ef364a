import { useEffect, useMemo, useState } from 'react'
import { useSelector } from 'react-redux'
import { userChallengesSelectors } from '@/engine/store'
import { challengeUtils, displayUtils } from '@/engine/utils'
import type { Challenge, RankingMetric, SingleRanking } from '@/engine/utils/records'
import { i18n } from '@/i18n'
import {
  getStoreClientId,
  getUserMeasurementSystem,
  getUserParentGroup,
  getUserSubTeam,
  RankingStatisticsService,
  useLocale,
  type RootState,
} from '@/state'

interface Contribution {
  /** The score with its unit. Set once the response has arrived, even when the score is 0. */
  groupContribution?: string
  /** `rankDesc` contains the number of ranked entries here. */
  ranking?: RankingMetric
}

/**
 * Returns what the member's group, or their team in a team challenge, has contributed, and its
 * place.
 */
export const useGroupChallengeContribution = ({
  challenge,
  challengeId,
  challengeSingleCondition: unit,
}: {
  challenge: Challenge
  challengeId: string
  challengeSingleCondition: string
}): Contribution => {
  const clientId = useSelector(getStoreClientId)
  const group = useSelector(getUserSubTeam)
  const parentId = useSelector(getUserParentGroup)?._id
  const teamId = useSelector(getTeamId)
  const measurementSystem = useSelector(getUserMeasurementSystem)
  const language = useLocale()

  const isOfTeam = challengeUtils.isTeamChallenge(challenge)
  const isWanted =
    challengeUtils.isGroupChallenge(challenge) || challengeUtils.isInfinite(challenge)
  const groupId = isOfTeam ? teamId : group?._id
  const topParentChallenge = isOfTeam ? undefined : parentId
  const subgroup = !isOfTeam && Boolean(group?.parent)
  const query = useMemo(
    () =>
      isWanted && clientId && groupId
        ? { challengeId, clientId, groupId, subgroup, topParentChallenge }
        : undefined,
    [challengeId, clientId, groupId, isWanted, subgroup, topParentChallenge],
  )

  const [held, setHeld] = useState<{ query: object; answer?: SingleRanking }>()
  useEffect(() => {
    if (!query) return
    let isCurrent = true
    RankingStatisticsService.getUserGroupChallengeContribution(query).then(
      answer => isCurrent && setHeld({ query, answer }),
      // The request rejects for a group that is not ranked.
      () => {},
    )
    return () => {
      isCurrent = false
    }
  }, [query])

  const answer = held?.query === query ? held?.answer : undefined
  if (!answer) return {}
  const metric = (answer.data as Partial<Record<string, RankingMetric>>)[unit]
  return {
    groupContribution: formatContributionScore(
      metric?.score ?? 0,
      unit,
      measurementSystem,
      language,
    ),
    ranking: { ...metric, rankDesc: answer.meta?.count ?? 0 },
  }
}

export const formatContributionScore = (
  score: number,
  unit: string,
  measurementSystem?: string,
  language?: string,
) => {
  const value = displayUtils.formatRankingScoreByType({
    score,
    unit,
    measurementSystem,
    locale: language,
    durationUnit: 'seconds',
  })
  const length = () =>
    `${value} ${i18n.t(`ds-leaderboard.unit.${displayUtils.extractTargetUnit({ measurementSystem, unit })}`)}`
  switch (unit) {
    case 'points':
      return `${value} ${i18n.t('ds-challenges.progression.point', { count: score })}`
    case 'distance':
      return length()
    case 'climb':
    case 'descent':
      return `${length()} ${i18n.t(`ds-challenges.objective.${unit}`)}`
    case 'steps':
      return `${value} ${i18n.t('vek-ui.activity.detail.steps').toLowerCase()}`
    default:
      return value
  }
}

const getTeamId = (state: RootState) =>
  userChallengesSelectors.getUserChallengeDataSelector(state)?.teamChallenge
