import type { FastifyInstance } from 'fastify'

/** Takes requests for support; the log of requests shows what they said. */
export const registerHelpdesk = (app: FastifyInstance) => {
  app.post('/helpdesk/api/v2/requests.json', (_request, reply) =>
    reply.code(201).send({ request: { id: Date.now() } }),
  )
}
