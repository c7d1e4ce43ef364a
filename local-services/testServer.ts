import { spawn } from 'node:child_process'
import { request } from 'node:http'
import { join } from 'node:path'

import type { Fault, LoggedRequest } from './switchboard'
import type { Received } from './world'

export interface LocalServices {
  url: string
  stop: () => Promise<void>
  /** Sets a fault for the next requests to a path. */
  arm: (path: string, fault: Omit<Fault, 'path'>) => Promise<unknown>
  /** The requests since the last reset, or since `forgetRequests`. */
  requests: () => Promise<LoggedRequest[]>
  forgetRequests: () => Promise<unknown>
  /** What the stand-ins for analytics, engagement and crash reports have received. */
  received: () => Promise<Received>
  /**
   * `get`, `post` and `send` return the parsed body of the response, and reject if its status is an
   * error.
   */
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
      // Passes on other output, such as warnings about paths that no service handles.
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
 * Local services for the tests of a file. Modules that read their URL from the build values have to
 * be loaded after the start: in a test, or in a `beforeAll` further down.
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

// Uses Node's own client, since `fetch` in component tests is that of the application.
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
