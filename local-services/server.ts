import multipart from '@fastify/multipart'
import Fastify, { type FastifyInstance } from 'fastify'

import { registerAccount } from './account'
import { registerApps } from './apps'
import { registerAssets } from './assets'
import { registerBlog } from './blog'
import { registerCardSimulator } from './cardSimulator'
import { registerCatalogue } from './catalogue'
import { registerChallenges } from './challenges'
import { registerContent } from './content'
import { registerCore } from './core'
import { registerDev } from './dev'
import { registerFederation } from './federation'
import { registerFeed } from './feed'
import { registerGroups } from './groups'
import { registerHelpdesk } from './helpdesk'
import { registerImages } from './images'
import { registerInstantWin } from './instantWin'
import { registerInteractions } from './interactions'
import { registerPages } from './pages'
import { registerPairing } from './pairing'
import { registerPayments } from './payments'
import { registerRankings } from './rankings'
import { registerReceived } from './received'
import { registerRegistrations } from './registrations'
import { resetWorld } from './resetWorld'
import { registerRewards } from './rewards'
import { registerSearch } from './search'
import { registerStats } from './stats'
import { registerStream } from './stream'
import { switchboard } from './switchboard'
import { registerUsers } from './users'
import type { World } from './world'

/** One function for each service. It adds the service's routes, with their full paths. */
const services: ((app: FastifyInstance, world: World) => void)[] = [
  registerAccount,
  registerApps,
  registerAssets,
  registerBlog,
  registerCardSimulator,
  registerCatalogue,
  registerChallenges,
  registerContent,
  registerCore,
  registerFederation,
  registerFeed,
  registerGroups,
  registerHelpdesk,
  registerImages,
  registerInstantWin,
  registerInteractions,
  registerPages,
  registerPairing,
  registerPayments,
  registerRankings,
  registerReceived,
  registerRegistrations,
  registerRewards,
  registerSearch,
  registerStats,
  registerStream,
  registerUsers,
]

/** Starts a server with its own data. Port 0 chooses a free port. */
export const createServer = async ({ port }: { port: number }) => {
  const app = Fastify({
    bodyLimit: 50 * 1024 * 1024,
    forceCloseConnections: true,
    // The application joins some URLs with two slashes, and puts a slash before some queries.
    routerOptions: {
      ignoreDuplicateSlashes: true,
      ignoreTrailingSlash: true,
      maxParamLength: 2000,
    },
  })
  const world = {} as World

  acceptAnyOrigin(app)
  acceptAnyBody(app)
  const switches = switchboard(app)
  app.addHook('preHandler', async request => {
    request.body ??= {}
  })
  app.setNotFoundHandler((request, reply) => {
    const path = pathOf(request.url)
    console.log(`No service knows ${request.method} ${path}`)
    return reply.code(404).send({ message: `No service knows ${request.method} ${path}` })
  })
  app.setErrorHandler((error: Error & { statusCode?: number; body?: object }, request, reply) => {
    const status = error.statusCode ?? 500
    if (status >= 500) console.error(`${request.method} ${pathOf(request.url)}`, error)
    return reply.code(status).send({ message: error.message, ...error.body })
  })

  for (const register of services) register(app, world)
  registerDev(app, world, switches)

  // The sample records contain full URLs, so they are created once the port is known.
  const startedAt = new Date()
  await app.listen({ port, host: 'localhost' })
  const address = app.server.address()
  const usedPort = typeof address === 'object' && address ? address.port : port
  const origin = `http://localhost:${usedPort}`
  resetWorld(world, startedAt, origin)

  return { url: origin, port: usedPort, world, close: () => app.close() }
}

const acceptAnyOrigin = (app: FastifyInstance) => {
  app.addHook('onRequest', async (request, reply) => {
    reply.headers({
      'access-control-allow-origin': request.headers.origin ?? '*',
      'access-control-expose-headers': '*',
      'cache-control': 'no-store',
      vary: 'Origin',
    })
    if (request.method !== 'OPTIONS') return
    return reply
      .headers({
        'access-control-allow-methods': 'GET, POST, PUT, PATCH, DELETE',
        'access-control-allow-headers': request.headers['access-control-request-headers'] ?? '*',
      })
      .code(204)
      .send()
  })
}

/** Accepts every request body: it can be missing, or contain JSON under another content type. */
const acceptAnyBody = (app: FastifyInstance) => {
  app.register(multipart, {
    attachFieldsToBody: 'keyValues',
    limits: { fileSize: 50 * 1024 * 1024, fieldSize: 50 * 1024 * 1024 },
  })
  app.removeAllContentTypeParsers()
  app.addContentTypeParser('application/json', { parseAs: 'string' }, (_request, text, done) => {
    if (!text) return done(null, {})
    const value = readJson(String(text))
    if (value === undefined) {
      return done(Object.assign(new Error('The body is not JSON'), { statusCode: 400 }))
    }
    done(null, value)
  })
  app.addContentTypeParser(
    'application/x-www-form-urlencoded',
    { parseAs: 'string' },
    (_request, text, done) =>
      // Command-line clients send JSON under this type too.
      done(null, readJson(String(text)) ?? Object.fromEntries(new URLSearchParams(String(text)))),
  )
  app.addContentTypeParser('*', { parseAs: 'string' }, (_request, text, done) =>
    done(null, readJson(String(text)) ?? String(text)),
  )
}

const readJson = (text: string): unknown => {
  try {
    return JSON.parse(text)
  } catch {
    return undefined
  }
}

const pathOf = (url: string) => url.split('?')[0]
