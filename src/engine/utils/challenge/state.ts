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
 * Where the challenge stands in time, and the signed-in member in it. Who is registered while the
 * server has not yet settled the participation after the end is in no state that has a name.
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

/** For callers that have read the clock already. */
export function timeframeStatusAt(timeframe: Timeframe | null | undefined, now: number): Status {
  const { start, end } = timeframe ?? {}
  if (!start || !end) return Status.UNKNOWN
  if (toInstant(start) <= now && toInstant(end) >= now) return Status.CURRENT
  return toInstant(end) < now ? Status.PAST : Status.FUTURE
}

/** Whether the member has seen the outcome of a draw; null as long as none was ever looked at. */
export function getHasSeenInstantWin(
  userChallenge: Pick<UserChallenge, 'calculationState' | 'metaData'> | undefined,
) {
  const lastSeenAt = userChallenge?.metaData?.lastSeenAt
  if (!lastSeenAt) return null
  return toInstant(userChallenge.calculationState?.finishedAt) < toInstant(lastSeenAt)
}

/** Of a challenge that groups enter only the group's participation counts. */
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
