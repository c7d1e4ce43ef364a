import type { ChallengeTeam, Participation, StoredChallenge, StoredPrize } from '../world'
import { runners } from './activities'
import { FIRST_PAST, FIRST_PLAIN } from './plainChallenges'
import { idOf } from './sample'

/** Ann takes part in these; how far she is follows from her activities. */
const annsChallenges = [2, 3, 4, 5, 6, 7, 8, 14, 16, 18, 19, 22]

/** He takes part in all plain challenges: his running ones have a second page. */
const IVO = 9

/** The team challenge that is over. */
const CREWS = 27

/** Challenges whose participants are chosen, by number; the others are joined by a part of all. */
const chosen: Record<number, number[]> = {
  4: runners(9, 18),
  5: runners(30, 6),
  6: runners(12, 11),
  7: runners(8, 44),
  8: runners(20, 2),
  14: runners(9, 57),
}

/** Who takes part in what. Nobody has arrived yet: `settleParticipations` finds out who has. */
export const createParticipations = (
  challenges: Map<string, StoredChallenge>,
  teams: Map<string, ChallengeTeam>,
): Participation[] => {
  const numberOf = (challenge: StoredChallenge) => Number(challenge._id.slice(1))
  return [...challenges.values()].flatMap(challenge => {
    const number = numberOf(challenge)
    const start = challenge.timeframe?.start ?? ''
    const participation = (who: { user: string } | { group: string }): Participation => ({
      _id: participationId(challenge._id, 'user' in who ? who.user : who.group),
      challenge: challenge._id,
      status: 'ON_GOING',
      startedAt: start,
      // Ann had finished the second past challenge twice before.
      completionCounter:
        number === FIRST_PAST.standard + 1 && 'user' in who && who.user === idOf('a', 1) ? 2 : 0,
      ...who,
    })
    if (challenge.registration?.group) {
      return [12, 211, 212, 221].map(group => participation({ group: idOf('b', group) }))
    }
    if (challenge.challengeType === 'teamChallenge') {
      return [...teams.values()]
        .filter(team => team.challenge === challenge._id)
        .flatMap(({ members }) => members.map(({ user }) => participation({ user })))
        .map(each => (number === CREWS ? succeeded(each, challenge) : each))
    }
    return participantsOf(number).map(member => participation({ user: idOf('a', member) }))
  })
}

/** Without an objective nobody arrives by their activities: the organisers say who has. */
const succeeded = (
  participation: Participation,
  { timeframe }: StoredChallenge,
): Participation => ({
  ...participation,
  status: 'SUCCESS',
  finishedAt: timeframe?.end,
  completionCounter: 1,
  isSetByHand: true,
})

/** The last digits of both ids. */
export const participationId = (challenge: string, who: string) =>
  `9${challenge.slice(-11)}${who.slice(-12)}`

const participantsOf = (number: number): number[] => {
  if (number >= FIRST_PAST.race) {
    return [1, ...runners(9 + (number - FIRST_PAST.race) * 4, 8)]
  }
  if (number >= FIRST_PAST.standard) return [1, ...runners(9 + (number % 40), 8)]
  const others = chosen[number] ?? runners(9, 57).filter(member => (member + number) % 3 === 0)
  if (number >= FIRST_PLAIN) return [...new Set([IVO, ...others])]
  return annsChallenges.includes(number) ? [1, ...others] : others
}

export const createPrizes = (): StoredPrize[] =>
  [
    { challenge: 13, count: 25 },
    { challenge: 14, count: 90 },
  ].flatMap(({ challenge, count }) =>
    Array.from({ length: count }, (_, index) => ({
      _id: idOf('6', challenge * 1000 + index),
      challenge: idOf('d', challenge),
      isWon: false,
    })),
  )
