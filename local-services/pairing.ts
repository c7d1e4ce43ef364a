import type { FastifyInstance } from 'fastify'

import { connect } from './apps'
import { html, pageOf, queryTable } from './html'
import { memberOfToken } from './requests'
import type { World } from './world'

interface PairingQuery {
  authorization?: string
  callbackSuccess?: string
}

/** The page on which a member allows a tracker to send activities. */
export const registerPairing = (app: FastifyInstance, world: World) => {
  app.get<{ Params: { name: string }; Querystring: PairingQuery }>(
    '/apps/apps/:name/auth',
    (request, reply) => {
      const member = memberOfToken(world, request.query.authorization)
      return reply.type('text/html').send(
        pageOf(`Connect ${request.params.name}`, [
          member
            ? html`<p>Shall ${request.params.name} hand over your activities?</p>`
            : html`<p class="card">Nobody is signed in, so the connection will fail.</p>`,
          html`<form method="post">
            <button name="answer" value="yes">Allow</button>
            <button name="answer" value="no">Refuse</button>
          </form>`,
          queryTable(request.query),
        ]),
      )
    },
  )

  app.post<{ Params: { name: string }; Querystring: PairingQuery; Body: { answer?: string } }>(
    '/apps/apps/:name/auth',
    (request, reply) => {
      const { authorization, callbackSuccess } = request.query
      const member = memberOfToken(world, authorization)
      if (!member || request.body.answer !== 'yes') {
        return reply.redirect('/web/not-connected?info=appConnectionError', 303)
      }
      // Connecting again also repairs a connection that had become invalid.
      connect(world, member._id, request.params.name).isValid = true
      return reply.redirect(withInfo(callbackSuccess || '/web/fr/dashboard'), 303)
    },
  )
}

const withInfo = (address: string) => {
  const info = 'info=appConnectionSuccess'
  if (address.includes(info)) return address
  return address + (address.includes('?') ? '&' : '?') + info
}
