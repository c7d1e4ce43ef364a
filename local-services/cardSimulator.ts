import type { FastifyInstance } from 'fastify'

import { found, refuse } from './requests'
import type { World } from './world'

/** The `cardStatus` after a confirmation, for each of the browser's test cards. */
const OUTCOMES = new Map([
  ['pays', 'succeeded'],
  ['declined', 'requirespaymentmethod'],
  ['processing', 'processing'],
])

/** Stands in for Stripe. The status of a payment is the `cardStatus` of its order. */
export const registerCardSimulator = (app: FastifyInstance, world: World) => {
  const orderOf = (secret: string | undefined) =>
    [...world.orders.values()].find(({ orderSecret }) => secret && orderSecret === secret)

  app.post<{ Body: { orderSecret?: string; card?: string } }>(
    '/card-simulator/confirm',
    ({ body: { card = '', orderSecret } }) => {
      const order = found(orderOf(orderSecret), 'payment')
      if (order.cardStatus === 'succeeded') refuse(400, 'This payment is charged already')
      order.cardStatus = OUTCOMES.get(card) ?? refuse(400, 'This card cannot be used')
      return { status: order.cardStatus }
    },
  )

  app.post<{ Body: { orderSecret?: string } }>('/card-simulator/status', ({ body }) => {
    const order = orderOf(body.orderSecret)
    return { status: order ? (order.cardStatus ?? 'requiresconfirmation') : null }
  })

  app.get('/dev/charges', () =>
    [...world.orders.values()]
      .filter(({ cardStatus }) => cardStatus === 'succeeded')
      .map(({ _id, amount, user }) => ({ member: user, order: _id, amount })),
  )
}
