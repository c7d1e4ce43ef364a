import type { FastifyInstance } from 'fastify'

import { participationOf } from './participations'
import { page, requireMember } from './requests'
import type { StoredPrize, World } from './world'

/**
 * Prize draws: the prizes, and what a member has won. The draw takes place when the member finishes
 * the challenge.
 */
export const registerInstantWin = (app: FastifyInstance, world: World) => {
  const prizesOf = (id: string) => world.prizes.filter(({ challenge }) => challenge === id)

  app.get<{ Params: { challenge: string } }>(
    '/instant-win/challenges/:challenge/instant-win',
    request => {
      requireMember(world, request)
      const prizes = prizesOf(request.params.challenge)
      return { data: { total: prizes.length, won: prizes.filter(({ isWon }) => isWon).length } }
    },
  )

  app.get<{ Params: { challenge: string } }>(
    '/instant-win/challenges/:challenge/prizes',
    request => {
      requireMember(world, request)
      const prizes = prizesOf(request.params.challenge).map(withoutChallenge)
      return page(prizes, request.query, { countsAll: true })
    },
  )

  app.get<{ Params: { challenge: string; user: string } }>(
    '/instant-win/challenges/:challenge/users/:user/instant-win',
    request => {
      requireMember(world, request)
      const { challenge, user } = request.params
      const isWon = participationOf(world, user, challenge)?.hasWon
      const won = prizesOf(challenge).find(prize => prize.user?._id === user)
      const prizes = isWon === undefined ? [] : [won ? withoutChallenge(won) : { isWon }]
      return { data: [{ prizes }] }
    },
  )
}

const withoutChallenge = ({ challenge: _challenge, ...prize }: StoredPrize) => prize
