import type { ActivityTotals } from '../records'

/** A duration in parts; the texts that tell one read them as placeholders. */
export interface DurationParts {
  milliseconds: number
  seconds: number
  minutes: number
  hours: number
  days: number
  months: number
  years: number
}

/** All whole days stay days: no text has a place for months and years. */
export function getDurationParts(duration: number): DurationParts {
  const whole = (value: number) => Math.trunc(value) + 0 // no -0
  const milliseconds = Math.round(duration)
  return {
    milliseconds: whole(milliseconds % 1000),
    seconds: whole((milliseconds / 1000) % 60),
    minutes: whole((milliseconds / 60_000) % 60),
    hours: whole((milliseconds / 3_600_000) % 24),
    days: whole(milliseconds / 86_400_000),
    months: 0,
    years: 0,
  }
}

/** Totals as a challenge page shows them. */
export interface FormattedTotals extends Pick<ActivityTotals, 'activities'> {
  /** kilometres, as the next one */
  climb: number
  descent: number
  /** kilometres: "12 345,60" */
  distance: string
  duration: DurationParts
  /** "1 500" */
  points: string
}

/** What is absent or no number counts 0. */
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

export const formatNumberWithThousandSeparators = (value: unknown) =>
  typeof value === 'number' && !Number.isNaN(value) ? separateThousands(String(value)) : ''

const separateThousands = (digits: string) => digits.replace(/\d(?=(\d{3})+(?!\d))/g, '$& ')

const readNumber = (value: unknown) =>
  typeof value === 'number' && Number.isFinite(value) ? value : 0
