import type { OutgoingHttpHeaders } from 'node:http'

import type { FastifyInstance, FastifyReply, FastifyRequest } from 'fastify'

/** What happens to the next requests to a path, in place of the usual response. */
export interface Fault {
  /** Start of the path, including the base path of the service. */
  path: string
  method?: string
  /** How many requests are affected. Defaults to 1. */
  times?: number
  status?: number
  body?: unknown
  /** Milliseconds before anything happens. */
  delay?: number | 'forever'
  /** Close the connection without a response. */
  drop?: boolean
  /** Carry out the request, then close the connection without a response. */
  lost?: boolean
  /**
   * Carry out the request, send the headers of the response and close the connection within its
   * body. A browser may repeat a `lost` request by itself, but never this one.
   */
  cut?: boolean
}

export interface LoggedRequest {
  method: string
  /** As it was sent, still encoded, without the query. */
  path: string
  query: unknown
  headers: FastifyRequest['headers']
  body: unknown
  /** Missing if no response was sent. */
  status?: number
}

export interface Switchboard {
  faults: Fault[]
  log: LoggedRequest[]
}

/** Logs the requests and applies the armed faults. Requests to the switches themselves are left out. */
export const switchboard = (app: FastifyInstance): Switchboard => {
  const board: Switchboard = { faults: [], log: [] }
  const entries = new WeakMap<FastifyRequest, LoggedRequest>()
  const mishaps = new WeakMap<FastifyRequest, typeof breakOff>()

  app.addHook('onRequest', async request => {
    if (request.method === 'OPTIONS' || isOurs(request.url)) return
    const [path = ''] = request.url.split('?')
    const { method, query, headers } = request
    const entry: LoggedRequest = { method, path, query, headers, body: undefined }
    entries.set(request, entry)
    board.log.push(entry)
  })

  app.addHook('preHandler', async (request, reply) => {
    const entry = entries.get(request)
    if (!entry) return
    entry.body = withoutFiles(request.body)
    const fault = takeFault(board, request)
    if (!fault) return
    if (fault.delay === 'forever') return reply.hijack()
    if (fault.delay) await new Promise(resolve => setTimeout(resolve, Number(fault.delay)))
    if (fault.drop) return breakOff(request, reply)
    if (fault.lost || fault.cut) mishaps.set(request, fault.cut ? cutOff : breakOff)
    else if (fault.status) return reply.code(fault.status).send(fault.body ?? {})
    else if (fault.body !== undefined) return reply.send(fault.body)
  })

  app.addHook('onSend', async (request, reply, payload) => {
    const entry = entries.get(request)
    const mishap = mishaps.get(request)
    if (!mishap) {
      if (entry) entry.status = reply.statusCode
      return payload
    }
    mishap(request, reply)
    // This promise never settles, since nothing more may be written to the connection.
    return new Promise(() => undefined)
  })

  return board
}

const isOurs = (url: string) => /^\/+dev\//.test(url)

const takeFault = (board: Switchboard, request: FastifyRequest) => {
  const url = singleSlashes(request.url)
  const fault = board.faults.find(
    ({ path, method }) =>
      url.startsWith(singleSlashes(path)) && (!method || method.toUpperCase() === request.method),
  )
  if (!fault) return undefined
  fault.times = (fault.times ?? 1) - 1
  if (fault.times <= 0) board.faults.splice(board.faults.indexOf(fault), 1)
  return fault
}

const breakOff = (request: FastifyRequest, reply: FastifyReply) => {
  reply.hijack()
  request.raw.socket.destroy()
  return reply
}

const cutOff = (request: FastifyRequest, reply: FastifyReply) => {
  // A 204 response has no body that could be cut off.
  const status = reply.statusCode === 204 ? 200 : reply.statusCode
  reply.header('content-length', 1000).hijack()
  reply.raw.writeHead(status, reply.getHeaders() as OutgoingHttpHeaders)
  reply.raw.write('{', () => request.raw.socket.end())
  return reply
}

const singleSlashes = (path: string) => path.replace(/\/{2,}/g, '/')

const withoutFiles = (body: unknown) =>
  body && typeof body === 'object' && !Buffer.isBuffer(body)
    ? Object.fromEntries(
        Object.entries(body).map(([key, value]) => [
          key,
          Buffer.isBuffer(value) ? `(${value.length} bytes)` : value,
        ]),
      )
    : body
