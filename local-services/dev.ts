import type { FastifyInstance } from 'fastify'

import { participationOf } from './participations'
import { finish } from './progress'
import { found, refuse, tokenOf } from './requests'
import { resetWorld } from './resetWorld'
import type { Fault, Switchboard } from './switchboard'
import { clientOf, type World } from './world'

/** The switches for tests and for people who try things out. */
export const registerDev = (app: FastifyInstance, world: World, switches: Switchboard) => {
  app.get('/sample-members', () =>
    [...world.members.values()]
      .filter(({ key }) => key)
      .map(({ _id, key, name }) => ({ id: _id, key, name, token: tokenOf({ _id }) })),
  )

  app.post<{ Body: Fault }>('/dev/faults', ({ body }) => {
    if (typeof body?.path !== 'string') return refuse(400, 'A fault needs a path')
    switches.faults.push({ ...body })
    return {}
  })

  app.get('/dev/requests', () => switches.log)

  app.delete('/dev/requests', () => {
    switches.log.length = 0
    return {}
  })

  app.post('/dev/reset', () => {
    switches.log.length = 0
    switches.faults.length = 0
    resetWorld(world, world.startedAt, world.origin)
    return {}
  })

  app.post<{ Body: { user: string; challenge: string; won?: boolean } }>(
    '/dev/finish',
    ({ body: { user, challenge: id, won } }) => {
      const challenge = found(world.challenges.get(id), 'challenge')
      const participation = found(participationOf(world, user, id), 'participation')
      finish(world, challenge, participation, { won, isSetByHand: true })
      return {}
    },
  )

  app.patch<{ Params: { kind: string; id: string }; Body: Fields }>(
    '/dev/records/:kind/:id',
    ({ params, body }) => layOver(found(recordOf(world, params.kind, params.id)), body),
  )
}

type Fields = Record<string, unknown>

const recordOf = (world: World, kind: string, id: string): Fields | undefined => {
  if (kind === 'clients') return clientOf(world, id) as unknown as Fields
  const records = world[(kind === 'users' ? 'members' : kind) as keyof World] as unknown
  if (records instanceof Map) return records.get(id)
  if (Array.isArray(records)) return records.find(({ _id }) => _id === id)
  return refuse(404, `There are no records of the kind ${kind}`)
}

/**
 * Merges the fields into the record, at every depth. Null removes a field. Nested objects are
 * copied, since several records can share them.
 */
const layOver = (record: Fields, fields: Fields): Fields => {
  for (const [key, value] of Object.entries(fields ?? {})) {
    const held = record[key]
    if (value === null) delete record[key]
    else if (isPlain(value)) record[key] = layOver(isPlain(held) ? { ...held } : {}, value)
    else record[key] = value
  }
  return record
}

const isPlain = (value: unknown): value is Fields =>
  typeof value === 'object' && value !== null && !Array.isArray(value)
