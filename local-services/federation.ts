import type { FastifyInstance } from 'fastify'

import { requireMember } from './requests'
import type { World } from './world'

/** Finds the company that a licence, a card or an e-mail address belongs to. */
export const registerFederation = (app: FastifyInstance, world: World) => {
  app.get<{ Querystring: { license?: string } }>('/federation/wexa/usergroup', request =>
    outcome(codeOfNumber(request.query.license)),
  )

  app.get<{ Querystring: { domain?: string } }>(
    '/federation/whitelisteddomains/usergroup',
    request => {
      const domain = request.query.domain?.trim().toLowerCase().split('@').pop() ?? ''
      return outcome(codesByDomain[domain])
    },
  )

  app.get<{ Querystring: { cardNumber?: string } }>('/federation/drovo/usergroup', request => {
    requireMember(world, request)
    const groupCode = codeOfNumber(request.query.cardNumber)
    return groupCode ? { userGroup: { groupCode } } : {}
  })
}

/**
 * A code that no company has. It stands for a licence or address that is known but leads to no
 * company.
 */
const LOST = 'NOWHERE'

const codesByDomain: Record<string, string | undefined> = {
  'demo.example': 'DEMO',
  'lost.example': LOST,
}

const codeOfNumber = (number = '') =>
  number.startsWith('1') ? 'CLUB' : number.startsWith('2') ? LOST : undefined

/** An unknown number or domain is no error: the response has status 200 and says "KO". */
const outcome = (groupCode: string | undefined) =>
  groupCode ? { status: 'OK', userGroup: { groupCode } } : { status: 'KO' }
