import { State, Status } from '../constants/challenge'
import { toInstant } from '../dates'
import type { Challenge, Timeframe, UserChallenge } from '../records'
import { isGroupChallenge } from './kinds'

type Participation = Pick<Challenge, 'userChallenge' | 'groupChallenge'>

export const isCurrentUserRegistered = (challenge: Participation | null | undefined) =>
  Boolean(challenge?.userChallenge || challenge?.groupChallenge?.isCurrentUserRegistered)

/** Whether a participation has come to its end with the objective reached. */
export const isFinisher = (userChallenge: Pick<UserChallenge, 'calculationState'> | undefined) =>
  Boolean(userChallenge?.calculationState?.isFinished)

/**
 * Combines the challenge's timeframe with the signed-in member's participation. Returns "unknown"
 * after the end while the server has not settled the participation of a registered member.
 */
export function getChallengeState(
  challenge: (Participation & Pick<Challenge, 'timeframe' | 'registration'>) | null | undefined,
): State {
  if (!challenge?.timeframe?.start || !challenge.timeframe.end) return State.UNKNOWN
  const { isRegistered, status, canWait } = readParticipation(challenge)
  const start = toInstant(challenge.timeframe.start)
  const end = toInstant(challenge.timeframe.end)
  const now = Date.now()

  // Both bounds belong to no period, so a clock exactly at one of them gives "unknown".
  if (start > now) {
    return isRegistered ? State.NOT_STARTED_REGISTERED : State.NOT_STARTED_NOT_REGISTERED
  }
  if (start < now && end > now) {
    if (!isRegistered) return State.STARTED_NOT_REGISTERED
    if (status === State.SUCCESS) return State.STARTED_FINISHER
    if (status === State.ON_GOING || (canWait && status === State.WAITING)) {
      return State.STARTED_REGISTERED
    }
  }
  if (end < now) {
    if (!isRegistered) return State.FINISHED_NOT_REGISTERED
    if (status === State.SUCCESS) return State.FINISHED_FINISHER
    if (status === State.FINISH) return State.FINISHED_NOT_FINISHER
  }
  return State.UNKNOWN
}

export const getChallengeTimeframeStatus = (timeframe: Timeframe | null | undefined) =>
  timeframeStatusAt(timeframe, Date.now())

/** `getChallengeTimeframeStatus` for callers that have already read the clock. */
export function timeframeStatusAt(timeframe: Timeframe | null | undefined, now: number): Status {
  const { start, end } = timeframe ?? {}
  if (!start || !end) return Status.UNKNOWN
  if (toInstant(start) <= now && toInstant(end) >= now) return Status.CURRENT
  return toInstant(end) < now ? Status.PAST : Status.FUTURE
}

/** Whether the member has seen the outcome of a draw. Null if they have never looked at one. */
export function getHasSeenInstantWin(
  userChallenge: Pick<UserChallenge, 'calculationState' | 'metaData'> | undefined,
) {
  const lastSeenAt = userChallenge?.metaData?.lastSeenAt
  if (!lastSeenAt) return null
  return toInstant(userChallenge.calculationState?.finishedAt) < toInstant(lastSeenAt)
}

/** If groups enter the challenge, only the group's participation counts. */
function readParticipation(challenge: Participation & Pick<Challenge, 'registration'>) {
  const { userChallenge, groupChallenge } = challenge
  return isGroupChallenge(challenge)
    ? {
        isRegistered: Boolean(groupChallenge?.isCurrentUserRegistered),
        status: groupChallenge?.status,
        canWait: true,
      }
    : { isRegistered: Boolean(userChallenge), status: userChallenge?.status, canWait: false }
}
