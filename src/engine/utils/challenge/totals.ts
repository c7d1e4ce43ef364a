import { getDurationParts, type DurationParts } from '../durations'
import { formatNumberWithThousandSeparators, separateThousands } from '../numbers'
import type { ActivityTotals } from '../records'

/** Totals as a challenge page shows them. */
export interface FormattedTotals extends Pick<ActivityTotals, 'activities' | 'steps'> {
  /** kilometres */
  climb: number
  /** kilometres */
  descent: number
  /** kilometres: "12 345,60" */
  distance: string
  duration: DurationParts
  /** "1 500" */
  points: string
}

/** Missing values and values that are not numbers count as 0. */
export function formatSuccessActivities({
  activities,
}: {
  activities?: ActivityTotals | null
}): FormattedTotals | null {
  if (!activities) return null
  const { climb, descent, distance, duration, points } = activities
  const kilometres = (readNumber(distance) / 1000).toFixed(2)
  return {
    ...activities,
    climb: readNumber(climb) / 1000,
    descent: readNumber(descent) / 1000,
    distance: separateThousands(kilometres).replace('.', ','),
    duration: getDurationParts(readNumber(duration) * 1000),
    points: formatNumberWithThousandSeparators(Math.round(readNumber(points))),
  }
}

const readNumber = (value: unknown) =>
  typeof value === 'number' && Number.isFinite(value) ? value : 0
