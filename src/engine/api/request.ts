import axios, { AxiosHeaders } from 'axios'

import { limitWait, PATIENCE } from '@/device/patience'
import { readList } from '@/engine/utils/readList'

import { type Arguments, fillRoute, pickValues, type Route, type Verb } from './route'

type Provider = () => string | undefined

/** The options of a service. Their functions are called again for every request. */
export interface ServiceOptions {
  /** Returns the member's token, which is sent unchanged. */
  authorization?: () => Promise<string | undefined>
  withoutAuth?: boolean
  getQelVersion?: Provider
  getOs?: Provider
  getPlatform?: Provider
  getTimezone?: Provider
  /** How often a failed GET request is repeated. */
  retries?: number
}

export interface CallOptions {
  params?: Record<string, unknown>
  /** A record, sent as JSON, or a multipart form. */
  data?: unknown
  headers?: Record<string, string>
  /** Resolves with status and headers too, not only with the response body. */
  fullResponse?: boolean
  withoutAuth?: boolean
  /** For a GET request that changes something: it is never repeated. */
  once?: boolean
  /** Where the response contains a list. Anything else there fails the request: see `readList`. */
  list?: ListPlace
  /** Milliseconds to wait for the response. */
  patience?: number
}

/** A field of the response body, or the body itself. */
type ListPlace = 'data' | 'results' | 'body'

export interface FullResponse<Body> {
  data: Body
  status: number
  headers: Record<string, unknown>
}

export interface RequestHandle<Answer = unknown> {
  /**
   * Resolves with the response body. Rejects with the body of an error response, unchanged, or with
   * a `RequestError` if there is none, or none in time. Then the server may still have carried out
   * the request. Ignoring it causes no unhandled rejection.
   */
  request: Promise<Answer>
  cancel: () => void
  /** The response status, once there is one. The body of an error response does not contain it. */
  getStatus: () => number | undefined
}

/** A failure without a response body. Callers log and store it, so it contains no sent data. */
export class RequestError extends Error {
  override name = 'RequestError'

  constructor(
    readonly method: Verb,
    /** without its query */
    readonly address: string,
    readonly status?: number,
  ) {
    super(status === undefined ? 'Network Error' : `Request failed with status code ${status}`)
  }
}

type VerbOperation = <Answer = unknown>(
  path: string,
  options?: CallOptions,
) => Promise<RequestHandle<Answer>>

/** What an endpoint sends beside its path and query. */
interface EndpointOptions<Sent, Defaults> extends Pick<
  CallOptions,
  'headers' | 'fullResponse' | 'withoutAuth' | 'once' | 'list' | 'patience'
> {
  /** The argument to send as the body, or the keys of the body, written as in a route's query. */
  body?: KeyOf<Sent> | (KeyOf<Sent> | `${string}=${KeyOf<Sent>}`)[]
  /** Values of arguments that the caller may leave out. */
  defaults?: Defaults
}

type KeyOf<Sent> = keyof Sent & string

type Optional<Given, Names extends PropertyKey> = Omit<Given, Names> & Partial<Given>

/** The arguments can be left out altogether if none is required. */
type Endpoint<Given, Answer> = (
  ...given: object extends Given ? [given?: Given] : [given: Given]
) => Promise<RequestHandle<Answer>>

/** Base of every service class. Keeps no state between requests. */
export class BaseApi {
  readonly options: ServiceOptions
  readonly api: Record<'delete' | 'get' | 'post' | 'put', VerbOperation>

  constructor(
    readonly baseUrl: string,
    options?: ServiceOptions,
  ) {
    this.options = options ?? {}
    const operation =
      (verb: Verb): VerbOperation =>
      (path, callOptions) =>
        send(this, verb, path, callOptions)
    this.api = {
      delete: operation('DELETE'),
      get: operation('GET'),
      post: operation('POST'),
      put: operation('PUT'),
    }
  }

  /**
   * Creates one operation of a service from its route (see `Route`):
   *
   *     getOrder = this.endpoint<Order>()('GET /order/{orderId}{?clientId}')
   *     editOrder = this.endpoint<Order, { payload: Order }>()('PUT /order/{orderId}', { body: 'payload' })
   *
   * The type arguments are the response body and the arguments for the request body. Those of the
   * route are inferred, which takes a second call: TypeScript infers all type arguments of a call
   * or none.
   */
  protected endpoint<Answer = unknown, Sent extends object = object>() {
    return <Text extends Route, Defaults extends object = object>(
        route: Text,
        { body, defaults, ...options }: EndpointOptions<Sent, Defaults> = {},
      ): Endpoint<Optional<Arguments<Text>, keyof Defaults> & Sent, Answer> =>
      async (...[given]) => {
        const values = withDefaults(given, defaults)
        const { verb, path, params } = fillRoute(route, values)
        const data = Array.isArray(body) ? pickValues(body, values) : body && values[body]
        return send<Answer>(this, verb, path, { ...options, params, data })
      }
  }
}

/** Options for requests that send a form. The HTTP client adds the boundary. */
export const multipart = { headers: { 'Content-Type': 'multipart/form-data' } }

/**
 * Options for requests that could do harm if a slow server carried them out unnoticed. They wait
 * longer for their response than servers and gateways take. Other saves and the screens do not wait
 * that long: see `queueMembershipSave` and `useStayWhile`.
 */
export const lasting = { patience: 70_000 }

const withDefaults = (given: object = {}, defaults: object = {}) => {
  const values: Record<string, unknown> = { ...defaults }
  for (const [name, value] of Object.entries(given)) if (value !== undefined) values[name] = value
  return values
}

/** Milliseconds for the upload of a picture, which takes minutes on a slow connection. */
const UPLOAD_PATIENCE = 120_000

const client = axios.create({
  // Replaces the default of axios, which would send the text "null" with a request without a body.
  transformRequest: [(data: unknown) => data],
  // `send` decides which statuses count as failures.
  validateStatus: () => true,
})

const send = async <Answer>(
  { baseUrl, options }: BaseApi,
  verb: Verb,
  path: string,
  {
    params,
    data,
    headers,
    fullResponse,
    withoutAuth,
    once,
    list,
    patience = data instanceof FormData ? UPLOAD_PATIENCE : PATIENCE,
  }: CallOptions = {},
): Promise<RequestHandle<Answer>> => {
  const sendsToken = !options.withoutAuth && !withoutAuth
  const token = sendsToken ? await options.authorization?.() : undefined
  const address = `${baseUrl.replace(/\/+$/, '')}/${path.replace(/^\/+/, '')}`
  const abortion = new AbortController()
  let status: number | undefined
  let isLate = false

  const exchange = async (retries: number): Promise<Answer> => {
    const answer = await client
      .request({
        method: verb,
        url: address,
        params,
        data: toBody(data),
        headers: mergeHeaders(
          { 'Content-Type': 'application/json' },
          headers,
          {
            'qel-version': options.getQelVersion?.(),
            os: options.getOs?.(),
            platform: options.getPlatform?.(),
            timezone: options.getTimezone?.(),
          },
          { Authorization: token },
        ),
        signal: abortion.signal,
      })
      // Errors of axios contain the whole request, including the token.
      .catch(() => undefined)
    if (abortion.signal.aborted && !isLate) throw new Error(`${baseUrl}${path} - Request cancel`)

    status = answer?.status
    if (answer && answer.status >= 200 && answer.status < 300) {
      if (list) readList(findList(answer.data, list) as unknown[])
      const full: FullResponse<unknown> = {
        data: answer.data,
        status: answer.status,
        headers: { ...answer.headers },
      }
      return (fullResponse ? full : full.data) as Answer
    }
    if (retries > 0 && !(status && status < 500)) return exchange(retries - 1)
    throw answer?.data || new RequestError(verb, address.split('?')[0]!, status)
  }

  // All repeats share this time.
  const stopWaiting = limitWait(() => {
    isLate = true
    abortion.abort()
  }, patience)
  const isRead = verb === 'GET' && !once
  const request = exchange(isRead ? (options.retries ?? 0) : 0)
  // Avoids an unhandled rejection if the caller ignores the request.
  request.catch(() => undefined).finally(stopWaiting)
  return { request, cancel: () => abortion.abort(), getStatus: () => status }
}

/**
 * Returns null for a body that is not a record, such as the HTML page of a proxy. `readList` throws
 * for null, but not for a record without the list.
 */
const findList = (body: unknown, place: ListPlace) => {
  if (place === 'body') return body
  if (body === '') return undefined
  return typeof body === 'object' && body ? (body as Record<string, unknown>)[place] : null
}

const toBody = (data: unknown) => {
  if (data === undefined || data === null) return null
  return data instanceof FormData ? data : JSON.stringify(data)
}

/** Later headers override earlier ones, whatever their letter case. Empty ones are not sent. */
const mergeHeaders = (...layers: (Record<string, string | undefined> | undefined)[]) => {
  const merged = new AxiosHeaders()
  for (const layer of layers)
    for (const [name, value] of Object.entries(layer ?? {})) if (value) merged.set(name, value)
  return merged
}
