import type { Action } from 'redux'
import { idOf } from '../../../local-services/data/sample'
import { tokenOf } from '../../../local-services/requests'
import type { LoggedRequest } from '../../../local-services/switchboard'
import { runLocalServices } from '../../../local-services/testServer'
import type { QelStore, RootState } from '../getQelStore'

// The native `formFile` works only on a phone.
jest.mock('@/device/formFile', () => jest.requireActual('@/device/formFile.web'))

// The trackers' client libraries work only on a phone. Calls to them are recorded here, as in
// "identify a1".
const mockTracked: string[] = []
const mockTracker = () =>
  new Proxy(
    {},
    {
      get: (_, name) =>
        name === 'then'
          ? undefined
          : (...args: unknown[]) => void mockTracked.push([name, ...args.map(mockText)].join(' ')),
    },
  )
const mockText = (value: unknown) => (typeof value === 'string' ? value : JSON.stringify(value))
jest.mock('@/device/analyticsClient', () => ({
  startAnalyticsClient: async () => mockTracker(),
}))
jest.mock('@/device/engagementClient', () => ({
  startEngagementClient: async () => mockTracker(),
}))

export { idOf }

export const pause = (milliseconds: number) =>
  new Promise(resolve => setTimeout(resolve, milliseconds))

// Tests that import this file get the local services, and a newly started application before each
// test.
export const services = Object.assign(runLocalServices(), {
  /** Returns the credentials of a member of the sample club. */
  member: (number: number) => {
    const _id = idOf('a', number)
    return { id: _id, token: tokenOf({ _id }) }
  },
  /** Returns the application's requests about members and clients. */
  memberRequests: async (): Promise<LoggedRequest[]> =>
    (await services.requests()).filter(({ path }) => /^\/(users|core)\//.test(path)),
})

export let app: ReturnType<typeof start>

beforeEach(async () => {
  jest.spyOn(console, 'error').mockImplementation()
  jest.spyOn(console, 'warn').mockImplementation()
  await services.post('/dev/reset')
  app = start()
})

/** Starts the application again on the same phone, with its storage and credentials. */
export const restart = async () => {
  const before = app
  app = start()
  for (const key of ['appLanguage', 'client', 'connectAs', 'cookiesPrivacy', 'countryStore']) {
    const value = await before.storage.getItem(key)
    if (value !== null) await app.storage.setItem(key, value)
  }
  const credentials = await before.credentials.getCredentials()
  if (credentials) await app.credentials.setCredentials(credentials)
}

/** Loads the application's modules anew, with a store that records its actions. */
const start = () => {
  jest.resetModules()
  mockTracked.length = 0
  const { appReducers } = require('../appReducers') as typeof import('../appReducers')
  const actions: (Action & Record<string, unknown>)[] = []
  const { logsError } = appReducers
  appReducers.logsError = (state, action) => {
    if (!action.type.startsWith('@@')) actions.push(action as Action & Record<string, unknown>)
    return logsError(state, action)
  }
  const state = require('..') as typeof import('..')
  const store: QelStore = state.getQelStore()

  /** Resolves with the state once `fits` accepts it. */
  const until = (fits: (held: RootState) => unknown) =>
    new Promise<RootState>((resolve, reject) => {
      const check = () => {
        if (!fits(store.getState())) return
        clearTimeout(timer)
        unsubscribe()
        resolve(store.getState())
      }
      const timer = setTimeout(() => {
        unsubscribe()
        const types = actions.map(({ type }) => type).join('\n')
        reject(new Error(`${fits} did not come true after:\n${types}`))
      }, 5000)
      const unsubscribe = store.subscribe(check)
      check()
    })

  return {
    ...store,
    state,
    actions,
    tracked: mockTracked,
    types: () => actions.map(({ type }) => type),
    until,
    storage: (require('@/device/storage') as typeof import('@/device/storage')).storage,
    credentials: require('@/utils/credentials') as typeof import('@/utils/credentials'),
    session: require('../users/session') as typeof import('../users/session'),
    membership: require('../users/membership') as typeof import('../users/membership'),
    account: require('../users/account') as typeof import('../users/account'),
    client: require('../clientApp/reducer') as typeof import('../clientApp/reducer'),
    crashReports: require('@/tracking/crashReports') as typeof import('@/tracking/crashReports'),
  }
}
