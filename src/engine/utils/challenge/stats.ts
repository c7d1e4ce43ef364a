import { State } from '../constants/challenge'
import type { Challenge, ChallengeStats } from '../records'
import { isGroupChallenge } from './kinds'

/** `stats` count only members. A group challenge takes the participants from its own record. */
export function getChallengeStats({
  challenge,
  stats,
}: {
  challenge: Pick<Challenge, 'registration' | 'participants'> | null | undefined
  stats: ChallengeStats | null | undefined
}) {
  const users = stats?.users ?? {}
  const members = Object.values(users).reduce((sum, status) => sum + (status?.total ?? 0), 0)
  return {
    participants: isGroupChallenge(challenge) ? challenge?.participants : members,
    finishers: users[State.SUCCESS]?.total ?? 0,
  }
}
