import { capitalize } from '../chars'
import { getFormattedDuration } from '../durations'
import { formatNumber } from '../numbers'
import type { RankingMetric, RankingRow } from '../records'
import type { Translate } from '../translate'
import { getInitials, isActiveUser } from '../user'
import { formatDistanceWithMeasurementSystem } from './distance'

interface ScoreOptions {
  /** The metric: "points", "distance", "duration", ... */
  unit: string
  measurementSystem?: string
  sport?: string
  locale?: string
  durationUnit?: 'milliseconds' | 'seconds'
}

const DISTANCES = ['distance', 'climb', 'descent']

export function formatRankingScoreByType({
  score,
  unit,
  measurementSystem,
  sport,
  locale,
  durationUnit = 'milliseconds',
}: ScoreOptions & { score?: number | null }): string {
  const value = score ?? 0
  if (unit === 'duration') return getFormattedDuration({ duration: value, unit: durationUnit })
  if (!DISTANCES.includes(unit)) return formatNumber(value, { locale })
  const distance = { distance: value, measurementSystem, unit, sport }
  return formatNumber(formatDistanceWithMeasurementSystem(distance), { locale })
}

/** One line of a leaderboard, ready to be shown. */
export interface LeaderboardRow {
  _id?: string
  rank?: number
  initials: string
  name: string
  score: string
  picture?: string
  /** Places gained since the previous period. */
  progression?: number
  /** Only for groups, like `emoji`, `emojiBackgroundColor` and `parent`. */
  totalMembersGroup?: number
  emoji?: string
  emojiBackgroundColor?: string
  parent?: string
  /** Only for members, like `teamUserRank`. */
  isActiveUser?: boolean
  /** The member's rank in their team; empty without a team. */
  teamUserRank?: string
}

export interface LeaderboardItemOptions extends ScoreOptions {
  /** "groups"; anything else ranks members. */
  rankingType: string
  item: RankingRow
  t: Translate
  calculationMethod?: string
}

export function formatLeaderboardItem(options: LeaderboardItemOptions): LeaderboardRow {
  const { item, t, durationUnit = 'seconds' } = options
  const { rank, score, progression } = readMetric(options)
  const place = {
    rank,
    progression,
    score: formatRankingScoreByType({ ...options, durationUnit, score }),
  }

  if (options.rankingType === 'groups') {
    const { _id, display, parent } = item.group ?? {}
    const name = item.group?.name ?? ''
    return {
      ...place,
      _id,
      name,
      initials: [...name].slice(0, 2).join('').toUpperCase(),
      picture: display?.logo,
      emoji: display?.emoji,
      emojiBackgroundColor: display?.color,
      totalMembersGroup: item.membersCount?.score,
      parent,
    }
  }

  const { _id, firstName, lastName, picture, groups } = item.user ?? {}
  const isActive = isActiveUser(item.user)
  return {
    ...place,
    _id,
    name: isActive ? getFullName(t, firstName, lastName) : t('ds-rankings.deleted.user'),
    initials: getInitials(firstName, lastName),
    picture,
    isActiveUser: isActive,
    teamUserRank: groups?.[0]?.rank ?? '',
  }
}

/** The row's values for one metric. Only groups are also ranked by their average per member. */
export function readMetric({
  item,
  rankingType,
  unit,
  calculationMethod = 'total',
}: LeaderboardItemOptions): RankingMetric {
  const isPerMember = rankingType === 'groups' && calculationMethod !== 'total'
  const key = isPerMember ? unit + calculationMethod : unit
  return (item as Record<string, RankingMetric | undefined>)[key] ?? {}
}

const getFullName = (t: Translate, firstName?: string, lastName?: string) =>
  firstName || lastName
    ? `${capitalize(firstName)} ${capitalize(lastName)}`
    : t('ds-users.no_name_user')

/** Shortens thousands: 1499 becomes "1k". */
export function formatLargeNumber({ number }: { number: unknown }): string {
  if (typeof number !== 'number' || !Number.isInteger(number)) return ''
  return number >= 1000 ? `${Math.round(number / 1000)}k` : String(number)
}
