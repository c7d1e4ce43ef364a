import { capitalize } from '../chars'
import { displayUtils as live } from '../display'
import { convertMetres } from '../display/distance'
import { readMetric, type LeaderboardItemOptions } from '../display/ranking'
import { getFormattedDuration } from '../durations'

type LookupOptions = Parameters<typeof live.getOneDisplayValue>[0]
type UnitOptions = Parameters<typeof live.extractTargetUnit>[0]
type ScoreOptions = UnitOptions & { score?: number; unit: string }

/** Reads only the language blocks of `rootObject`, not its plain value. */
const getOneDisplayValue = ({ key, rootObject, ...lookup }: LookupOptions) =>
  live.getOneDisplayValue({ ...lookup, key, rootObject: { ...rootObject, [key]: undefined } })

/** A descent is measured in the units of a distance. */
const extractTargetUnit = ({ unit, ...options }: UnitOptions) =>
  live.extractTargetUnit({ ...options, unit: unit === 'climb' ? unit : 'distance' })

/** Rounds kilometres, miles, yards and feet to whole numbers. */
function formatRankingScoreByType({ score = 0, unit, ...options }: ScoreOptions) {
  if (unit === 'duration') return getFormattedDuration({ duration: score, unit: 'milliseconds' })
  if (unit !== 'distance' && unit !== 'climb') return live.formatNumberWithThousandSeparators(score)
  const target = extractTargetUnit({ ...options, unit })
  const value = convertMetres(score, target)
  return live.formatNumberWithThousandSeparators(target === 'meters' ? value : Math.round(value))
}

function formatLeaderboardItem(options: Omit<LeaderboardItemOptions, 'locale' | 'durationUnit'>) {
  const { emoji, emojiBackgroundColor, parent, ...row } = live.formatLeaderboardItem(options)
  const isGroup = options.rankingType === 'groups'
  const sport = isGroup ? undefined : options.sport
  const score = formatRankingScoreByType({ ...options, sport, score: readMetric(options).score })
  if (isGroup || !row.isActiveUser) return { ...row, score }
  const { firstName, lastName } = options.item.user ?? {}
  return { ...row, score, name: `${capitalize(firstName)} ${capitalize(lastName)}` }
}

export const displayUtils = {
  formatLeaderboardItem,
  getDisplayValues: live.getDisplayValues,
  getOneDisplayValue,
  formatRankingScoreByType,
  extractTargetUnit,
  formatLargeNumber: live.formatLargeNumber,
}
