import { createServer, type IncomingMessage, type Server } from 'node:http'
import type { AddressInfo } from 'node:net'
import { inspect } from 'node:util'

import { PATIENCE } from '@/device/patience'
import { giveUpWaiting } from '@/start/testing/giveUpWaiting'

import { BaseApi, lasting, multipart, type RequestHandle, type ServiceOptions } from './request'

const token = 'tok-secret=='

class Service extends BaseApi {
  getThing = this.endpoint()(
    'GET /things/{id}[/parts/{part}]?client={clientId}{?limit,per_page=perPage,tags,more*}',
    { defaults: { perPage: 25 } },
  )
  editThing = this.endpoint<unknown, { name: string; note?: string }>()('PUT /things/{id}', {
    body: ['full.name=name', 'note'],
  })
}

let server: Server
let base: string
let received: (IncomingMessage & { body: string })[]
/** How the server responds: with a status and a body, by closing the connection, or not at all. */
let answer: { status: number; body?: string } | 'drop' | 'never'

beforeAll(async () => {
  server = createServer(async (request, response) => {
    let body = ''
    for await (const chunk of request) body += chunk
    received.push(Object.assign(request, { body }))
    if (answer === 'drop') request.socket.destroy()
    else if (answer !== 'never') response.writeHead(answer.status).end(answer.body)
  })
  await new Promise<void>(resolve => server.listen(0, '127.0.0.1', resolve))
  base = `http://127.0.0.1:${(server.address() as AddressInfo).port}/base/`
})

afterAll(() => {
  server.closeAllConnections()
  server.close()
})

beforeEach(() => {
  received = []
  answer = { status: 200, body: '{"is":"fine"}' }
})

const makeService = (options?: ServiceOptions) =>
  new Service(base, { authorization: async () => token, ...options })

const outcomeOf = ({ request }: RequestHandle) =>
  request.then(
    () => 'an answer',
    (failure: unknown) => failure,
  )

test('sends what the service and the call name, and nothing without a value', async () => {
  const service = makeService({
    getOs: () => 'web',
    getPlatform: () => 'app',
    getTimezone: () => undefined,
  })
  const headers = { platform: 'mine', 'API-version': '6' }
  const { request } = await service.api.post('x', { headers, params: { a: null, b: [1, 2] } })

  expect(await request).toEqual({ is: 'fine' })
  const [sent] = received
  expect(decodeURIComponent(sent!.url!)).toBe('/base/x?b[]=1&b[]=2')
  expect(sent!.body).toBe('')
  expect(sent!.headers).toMatchObject({
    authorization: token,
    'content-type': 'application/json',
    os: 'web',
    platform: 'app',
    'api-version': '6',
  })
  expect(sent!.headers).not.toHaveProperty('timezone')
  expect(sent!.headers).not.toHaveProperty('qel-version')
})

test('does not read the token for a call without authorization', async () => {
  const authorization = jest.fn(async () => token)
  await (
    await makeService({ authorization }).api.get('/x', { withoutAuth: true })
  ).request
  await (
    await makeService({ authorization, withoutAuth: true }).api.get('/x')
  ).request

  expect(authorization).not.toHaveBeenCalled()
  expect(received.map(({ headers }) => headers.authorization)).toEqual([undefined, undefined])
})

test('sends a form with its boundary, however the call spells its content type', async () => {
  const data = new FormData()
  data.append('name', 'Ann')
  const spelt = { headers: { 'Content-type': 'multipart/form-data' } }
  for (const options of [multipart, spelt, {}]) {
    await (
      await makeService().api.post('/x', { ...options, data })
    ).request
  }
  expect(received).toHaveLength(3)
  for (const { headers, body } of received) {
    const [, boundary] = /^multipart\/form-data; boundary=(.+)$/.exec(headers['content-type']!)!
    expect(body).toContain(boundary)
    expect(body).toContain('Ann')
  }
})

test('makes operations out of routes', async () => {
  const service = makeService()
  const calls = [
    service.getThing({ id: 7, clientId: 'a&b', tags: [1, 2], more: { limit: 3 } }),
    service.getThing({ id: 'x', part: 'y', clientId: 'c', limit: 0, perPage: 5 }),
    service.editThing({ id: 'x', name: 'Ann' }),
  ]
  for (const call of calls) await (await call).request

  expect(received.map(({ method, url }) => `${method} ${decodeURI(url!)}`).sort()).toEqual([
    'GET /base/things/7?client=a%26b&limit=3&per_page=25&tags[]=1&tags[]=2',
    'GET /base/things/x/parts/y?client=c&limit=0&per_page=5',
    'PUT /base/things/x',
  ])
  const edit = received.find(({ method }) => method === 'PUT')
  expect(JSON.parse(edit!.body)).toEqual({ 'full.name': 'Ann' })
})

test.each([
  ['a/../b', 'a%2F..%2Fb'],
  ['//host/x', '%2F%2Fhost%2Fx'],
  ['x?client=y#z', 'x%3Fclient%3Dy%23z'],
  ['%2e%2e', '%252e%252e'],
  ['...', '...'],
])('keeps the id %s in its segment', async (id, segment) => {
  await (
    await makeService().getThing({ id, clientId: 'c' })
  ).request
  expect(received[0]!.url).toBe(`/base/things/${segment}?client=c&per_page=25`)
})

test.each(['.', '..', ''])('sends nothing for the id "%s"', async id => {
  await expect(makeService().getThing({ id, clientId: 'c' })).rejects.toThrow('cannot stand')
  expect(received).toEqual([])
})

test.each([
  ['a refusal', { status: 404, body: '{"message":"None"}' }, { message: 'None' }, 404],
  ['a refusal in plain text', { status: 401, body: 'No entry' }, 'No entry', 401],
  [
    'a refusal without a body',
    { status: 500 },
    { name: 'RequestError', message: 'Request failed with status code 500', status: 500 },
    500,
  ],
  ['a broken connection', 'drop', { name: 'RequestError', message: 'Network Error' }, undefined],
] as const)(
  'rejects on %s and tells nothing of what was sent',
  async (_, given, failure, status) => {
    answer = given
    const data = { password: 'hidden-word' }
    const handle = await makeService().api.put('/x?code=hidden-word', { data })
    const rejected = await outcomeOf(handle)

    if (typeof failure === 'string') expect(rejected).toBe(failure)
    else expect(rejected).toMatchObject(failure)
    if (rejected instanceof Error) {
      expect(rejected).toMatchObject({ method: 'PUT', address: `${base}x` })
    }
    expect(handle.getStatus()).toBe(status)
    expect(inspect(rejected, { depth: Infinity, showHidden: true })).not.toMatch(
      /tok-secret|hidden-word/,
    )
  },
)

test('rejects a cancelled request with its address as it was given', async () => {
  answer = 'never'
  const handle = await makeService().api.get('/x')
  const outcome = outcomeOf(handle)
  handle.cancel()
  expect(await outcome).toMatchObject({ message: `${base}/x - Request cancel` })
})

test.each([
  ['a read and its repeats after 30 seconds', 'get', {}, PATIENCE],
  ['a form after two minutes', 'post', { data: new FormData() }, 120_000],
  ['a save after 70 seconds', 'put', lasting, 70_000],
] as const)('ends %s, as if the connection had broken', async (_, verb, options, patience) => {
  answer = 'never'
  const timers = jest.spyOn(globalThis, 'setTimeout')
  const handle = await makeService({ retries: 2 }).api[verb]('/x', options)
  const outcome = outcomeOf(handle)
  while (!received.length) await new Promise(resolve => setTimeout(resolve, 5))
  giveUpWaiting(timers, patience)

  expect(await outcome).toMatchObject({ name: 'RequestError', message: 'Network Error' })
  expect(handle.getStatus()).toBeUndefined()
  expect(received).toHaveLength(1)
})

test('rejects the call itself when the token cannot be read', async () => {
  const authorization = () => Promise.reject(new Error('Locked'))
  await expect(makeService({ authorization }).api.get('/x')).rejects.toThrow('Locked')
  expect(received).toEqual([])
})

test('repeats only reads, and only those that may succeed later', async () => {
  const { api } = makeService({ retries: 2 })
  answer = { status: 503 }
  await outcomeOf(await api.get('/read'))
  await outcomeOf(await api.post('/write'))
  await outcomeOf(await api.get('/redeem', { once: true }))
  answer = { status: 404 }
  await outcomeOf(await api.get('/missing'))

  const paths = received.map(({ url }) => url?.replace('/base/', ''))
  expect(paths).toEqual(['read', 'read', 'read', 'write', 'redeem', 'missing'])
})

test('lets a caller drop a request that fails', async () => {
  const unhandled = jest.fn()
  process.on('unhandledRejection', unhandled)
  answer = { status: 500 }
  const { getStatus } = await makeService().api.delete('/x')
  while (!getStatus()) await new Promise(resolve => setTimeout(resolve, 5))
  await new Promise(resolve => setTimeout(resolve, 20))
  process.off('unhandledRejection', unhandled)
  expect(unhandled).not.toHaveBeenCalled()
})
