import type { ChallengeTeam, Participation, StoredChallenge, StoredPrize } from '../world'
import { runners } from './activities'
import { FIRST_PAST, FIRST_PLAIN } from './plainChallenges'
import { idOf } from './sample'

/** Numbers of the challenges that Ann takes part in. Her progress follows from her activities. */
const annsChallenges = [2, 3, 4, 5, 6, 7, 8, 14, 16, 18, 19, 22]

/** Ivo takes part in all plain challenges, so that his list of ongoing challenges has a second page. */
const IVO = 9

/** Number of the team challenge that has ended. */
const CREWS = 27

/**
 * Participants of some current challenges, by the challenge's number. A third of the crowd takes
 * part in each of the others.
 */
const chosen: Record<number, number[]> = {
  4: runners(9, 18),
  5: runners(30, 6),
  6: runners(12, 11),
  7: runners(8, 44),
  8: runners(20, 2),
  14: runners(9, 57),
}

/**
 * Who takes part in what. All start as ongoing: `settleParticipations` finishes those whose
 * objective is reached.
 */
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

/**
 * Activities cannot finish a challenge without an objective: its organisers decide who has
 * succeeded.
 */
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

/** Combines the last digits of both ids. */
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
