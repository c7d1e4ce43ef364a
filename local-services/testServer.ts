import { spawn } from 'node:child_process'
import { request } from 'node:http'
import { join } from 'node:path'

import type { Fault, LoggedRequest } from './switchboard'
import type { Received } from './world'

export interface LocalServices {
  url: string
  stop: () => Promise<void>
  /** What the next requests of a path meet. */
  arm: (path: string, fault: Omit<Fault, 'path'>) => Promise<unknown>
  /** What the services have been asked since the last reset, or since `forgetRequests`. */
  requests: () => Promise<LoggedRequest[]>
  forgetRequests: () => Promise<unknown>
  /** What analytics, engagement and crash reports have been sent. */
  received: () => Promise<Received>
  /** Like the next two: gives the answer's body, parsed, and rejects when the status tells a failure. */
  get: <T = unknown>(path: string, token?: string) => Promise<T>
  post: <T = unknown>(path: string, body?: unknown, token?: string) => Promise<T>
  send: <T = unknown>(method: string, path: string, body?: unknown, token?: string) => Promise<T>
}

/** Starts the local services in a process of their own, on a free port. */
export const startLocalServices = async (): Promise<LocalServices> => {
  const child = spawn(
    process.execPath,
    ['--import', 'tsx', join(__dirname, 'main.ts'), '--port', '0'],
    { cwd: join(__dirname, '..'), stdio: ['ignore', 'pipe', 'inherit', 'ipc'] },
  )
  const ended = new Promise<void>(resolve => child.once('exit', () => resolve()))
  const url = await new Promise<string>((resolve, reject) => {
    child.stdout?.setEncoding('utf8').on('data', (text: string) => {
      const address = /Local services: (\S+)/.exec(text)?.[1]
      if (address) resolve(address)
      // Such as the paths that no service knows.
      else process.stdout.write(text)
    })
    child.once('exit', code => reject(new Error(`The local services ended with code ${code}`)))
  })
  const send: LocalServices['send'] = (method, path, body, token) =>
    exchange(url + path, method, body, token)
  const post: LocalServices['post'] = (path, body, token) => send('POST', path, body, token)
  return {
    url,
    send,
    post,
    get: (path, token) => send('GET', path, undefined, token),
    arm: (path, fault) => post('/dev/faults', { path, ...fault }),
    requests: () => send('GET', '/dev/requests'),
    forgetRequests: () => send('DELETE', '/dev/requests'),
    received: () => send('GET', '/received.json'),
    stop: () => {
      child.kill()
      return ended
    },
  }
}

/**
 * Local services for the tests of a file. The build values name their address to all that is loaded
 * after the start: by a test, or by a `beforeAll` further down.
 */
export const runLocalServices = (): LocalServices => {
  const services = {} as LocalServices
  beforeAll(async () => {
    Object.assign(services, await startLocalServices())
    process.env.LOCAL_SERVICES_URL = services.url
  })
  afterAll(() => services.stop())
  return services
}

// The plain client of Node: in component tests `fetch` and its like are those of the application.
const exchange = <T>(address: string, method: string, body: unknown, token?: string) =>
  new Promise<T>((resolve, reject) => {
    const headers = {
      'content-type': 'application/json',
      ...(token ? { authorization: token } : undefined),
    }
    const call = request(address, { method, headers }, response => {
      const chunks: Buffer[] = []
      response.on('data', chunk => chunks.push(chunk))
      response.once('error', reject)
      response.once('end', () => {
        const text = Buffer.concat(chunks).toString()
        const answer = response.headers['content-type']?.includes('json') ? JSON.parse(text) : text
        const status = response.statusCode ?? 0
        if (status >= 200 && status < 300) resolve(answer)
        else {
          const reason = `${method} ${address} was answered with ${status}: ${text}`
          reject(Object.assign(new Error(reason), { status, body: answer }))
        }
      })
    })
    call.once('error', reject)
    call.end(body === undefined ? undefined : JSON.stringify(body))
  })
