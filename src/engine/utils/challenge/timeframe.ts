import { Status } from '../constants/challenge'
import { toInstant } from '../dates'
import { getDurationParts } from '../durations'
import type { Timeframe } from '../records'
import type { Translate } from '../translate'
import { timeframeStatusAt } from './state'

export interface TimeframeData {
  timeframe: Status
  days: number
  hours: number
  minutes: number
  seconds: number
}

/** The time until the start, or until the end once it has started. Negative after the end. */
export function getChallengeTimeframeData({ start, end }: Timeframe): TimeframeData {
  const now = Date.now()
  const timeframe = timeframeStatusAt({ start, end }, now)
  const reference = timeframe === Status.FUTURE ? start : end
  const isReadable = [start, end].every(date => !date || !Number.isNaN(toInstant(date)))
  const difference = reference && isReadable ? toInstant(reference) - now : 0
  const { days, hours, minutes, seconds } = getDurationParts(difference)
  return { timeframe, days, hours, minutes, seconds }
}

export function getChallengeTimeframeLiteral({ start, end, t }: Timeframe & { t: Translate }) {
  const data = getChallengeTimeframeData({ start, end })
  const key = getTextKey(data)
  return key ? t(`ds-challenges.timeframe.${key}`, { ...data }) : ''
}

function getTextKey({ timeframe, days, hours, minutes, seconds }: TimeframeData) {
  if (timeframe === Status.PAST) return 'start'
  if (timeframe !== Status.FUTURE) return 'remainingtime'
  if (days > 0) return 'start_days'
  if (hours > 0) return 'start_hours_plural'
  if (minutes > 0) return 'start_minutes_plural'
  return seconds > 0 ? 'start_seconds_plural' : undefined
}
