import { challengeUtils as live } from '../challenge'
import type { CurrentLanguage } from '../challenge/distance'
import { joinObjective } from '../challenge/objective'
import { State, Status } from '../constants/challenge'
import type { Challenge, Timeframe } from '../records'
import type { Translate } from '../translate'

const { asDistance, getChallengeTimeframeData } = live

/** Ignores group registrations: in older widgets, members take part alone. */
const getChallengeState = (challenge: Parameters<typeof live.getChallengeState>[0]) =>
  live.getChallengeState(challenge && { ...challenge, registration: undefined })

const isFinisher = (challenge: Pick<Challenge, 'userChallenge'> | null | undefined) =>
  challenge?.userChallenge?.status === State.SUCCESS

function getChallengeTimeframeLiteral({ t, ...timeframe }: Timeframe & { t: Translate }) {
  const data = getChallengeTimeframeData(timeframe)
  const key = data.timeframe === Status.PAST ? 'start' : 'remainingtime'
  return t(`ds-challenges.timeframe.${key}`, { ...data })
}

function getLiteralObjective({
  challenge: { display, conditions },
  i18n,
  t,
}: {
  challenge: Pick<Challenge, 'display' | 'conditions'>
  i18n?: CurrentLanguage
  t: Translate
}) {
  if (display?.objective) return t(display.objective)
  if (!conditions) return ''
  const { minPoints, minDistance, minClimb, minDuration } = conditions
  const options = { maximumFractionDigits: 2 }
  const climbOptions = { ...options, type: 'climb', valueOnly: true }
  const parts = [
    minPoints && `${minPoints} ${t('ds-challenges.objective.point', { count: minPoints })}`,
    minDistance && asDistance(minDistance, options, t, i18n),
    minClimb &&
      `${asDistance(minClimb, climbOptions, t, i18n)} ${t('ds-challenges.objective.climb')}`,
    minDuration && describeDuration(minDuration, t),
  ]
  return joinObjective(
    parts.filter(part => typeof part === 'string'),
    conditions,
    t,
  )
}

/** Whole hours in hours, everything else in minutes. */
function describeDuration(seconds: number, t: Translate) {
  const minutes = Math.round(seconds / 60)
  const isHours = minutes >= 60 && minutes % 60 === 0
  const count = isHours ? minutes / 60 : minutes
  return `${count} ${t(isHours ? 'generic.hour' : 'generic.minute', { count })}`
}

export const challengeUtils = {
  asDistance,
  formatSuccessActivities: live.formatSuccessActivities,
  getChallengeSlugIdentifier: live.getChallengeSlugIdentifier,
  getChallengeState,
  getChallengeStats: live.getChallengeStats,
  getChallengeTimeframeData,
  getChallengeTimeframeLiteral,
  getChallengeTimeframeStatus: live.getChallengeTimeframeStatus,
  getLiteralObjective,
  isCharity: live.isCharity,
  isFinisher,
  isGroupChallenge: live.isGroupChallenge,
  isInfinite: live.isInfinite,
  isInstantWin: live.isInstantWin,
  isPaidRegistration: live.isPaidRegistration,
  isRaceChallenge: live.isRaceChallenge,
  isCurrentUserRegistered: live.isCurrentUserRegistered,
  getUserLiteralProgression: live.getUserLiteralProgression,
  numberFormat: live.numberFormat,
}
