import type { UserMetadata } from '@/engine/utils/records'
import type { AppThunk } from '../getQelStore'
import { app, idOf, pause, restart, services } from '../shared/testStart'

beforeEach(() => app.dispatch(app.state.setStore()))

const signIn = (number: number) => app.dispatch(app.state.login(services.member(number)))
const isSignedIn = (number: number) =>
  app.until(
    ({ client, users }) =>
      users.connected._id === idOf('a', number) && client.userClient.data && !users.isFetchingUser,
  )
const isStored = async () => Boolean(await app.credentials.getToken())

const ANN = idOf('a', 1)
const USER_PATH = `/users/users/${ANN}?`

test('a start with nothing changed reads client, member and membership once and writes nothing', async () => {
  const startAll = async () => {
    await Promise.all([app.dispatch(app.session.loadUser()), app.dispatch(app.state.setClient())])
    await isSignedIn(1)
  }
  const requests = async () =>
    (await services.memberRequests()).map(({ method, path }) => `${method} ${path}`).sort()

  // The first start sends the phone's time zone and its push permission.
  await app.credentials.setCredentials(services.member(1))
  await startAll()
  await app.until(({ users }) => users.connected.locations?.timezone === 'America/New_York')
  await app.dispatch(app.membership.updateUserMeta({}))
  expect(await requests()).toContain(`PUT /users/users/${ANN}`)

  await restart()
  await app.dispatch(app.state.setStore())
  await services.forgetRequests()
  await startAll()
  await pause(200)
  expect(await requests()).toEqual([
    `GET /core/v3/clients/${idOf('c', 1)}`,
    `GET /users/users/${ANN}`,
    `GET /users/users/${ANN}/clients/${idOf('c', 1)}`,
  ])
})

describe('a load that fails', () => {
  const cases: [fault: object, outcome: { isStored: boolean; isUnsettled?: true }][] = [
    [{ status: 401 }, { isStored: false }],
    [{ status: 403 }, { isStored: false }],
    [{ status: 404 }, { isStored: true }],
    [{ status: 200, body: {} }, { isStored: true }],
    [{ status: 408 }, { isStored: true, isUnsettled: true }],
    [{ status: 500 }, { isStored: true, isUnsettled: true }],
    [{ drop: true }, { isStored: true, isUnsettled: true }],
  ]
  test.each(cases)('with %j leaves %j', async (fault, outcome) => {
    await app.storage.setItem('cookiesPrivacy', '{"cookies":{}}')
    await app.storage.setItem('countryStore', 'GB')
    await app.storage.setItem('appLanguage', 'fr')
    await app.storage.setItem('connectAs', 'yes')
    await app.storage.setItem('client', '{}')
    await services.arm(USER_PATH, fault)
    await signIn(1)
    expect({ isStored: await isStored() }).toEqual({ isStored: outcome.isStored })
    expect(app.state.getIsUserUnsettled(app.getState())).toBe(outcome.isUnsettled)
    expect(app.getState().users).toMatchObject({ connected: {}, isFetchingUser: false })

    const kept = ['cookiesPrivacy', 'countryStore', 'appLanguage', 'connectAs', 'client']
    const values = await Promise.all(kept.map(key => app.storage.getItem(key)))
    expect(kept.filter((_, position) => values[position] !== null)).toEqual(
      outcome.isStored ? kept : ['cookiesPrivacy', 'countryStore'],
    )
  })

  test('signs nobody out when it was only a reload', async () => {
    await signIn(1)
    await services.arm(USER_PATH, { status: 401 })
    expect(await app.dispatch(app.state.getUser(ANN, { withLogout: false }))).toBeUndefined()
    expect(await isStored()).toBe(true)
    expect(app.getState().users.connected._id).toBe(ANN)
  })
})

test('damaged credentials are removed, and never quoted', async () => {
  const log = jest.spyOn(console, 'error').mockClear()
  const secure = require('expo-secure-store') as typeof import('expo-secure-store')
  await secure.setItemAsync('CREDENTIALS', 'tok-secret')
  await app.dispatch(app.session.loadUser())
  expect(await secure.getItemAsync('CREDENTIALS')).toBeNull()
  expect(log.mock.calls.map(String)).toEqual([expect.not.stringContaining('secret')])
})

test('a storage that cannot be read at this moment keeps the session', async () => {
  const secure = require('expo-secure-store') as typeof import('expo-secure-store')
  await app.credentials.setCredentials(services.member(1))
  jest.spyOn(secure, 'getItemAsync').mockRejectedValueOnce(new Error('locked'))
  await app.dispatch(app.session.loadUser())
  expect(app.types()).toEqual(['SET_STORE_SUCCESS', 'LOAD_USER_REQUEST', 'LOAD_USER_ERROR'])
  expect(app.state.getIsUserUnsettled(app.getState())).toBe(true)
  expect(await isStored()).toBe(true)
})

test('credentials that cannot be stored sign nobody in', async () => {
  const secure = require('expo-secure-store') as typeof import('expo-secure-store')
  jest.spyOn(secure, 'setItemAsync').mockRejectedValueOnce(new Error('full'))
  await signIn(1)
  expect(app.types()).toContain('LOAD_USER_ERROR')
  expect(app.types()).toContain('LOGOUT_USER_SUCCESS')
  expect(await services.memberRequests()).toEqual([])
})

describe('signing out', () => {
  test('removes the credentials last and then empties the state', async () => {
    await signIn(1)
    await isSignedIn(1)
    await app.until(({ users }) => users.connected.locations?.timezone === 'America/New_York')
    const removed: string[] = []
    jest.spyOn(app.storage, 'removeItem').mockImplementation(async key => void removed.push(key))
    app.actions.length = 0
    await app.dispatch(app.state.logout())
    expect(app.types()).toEqual([
      'LOGOUT_USER_REQUEST',
      'MIXPANEL_DISTINCT_ID_RESET',
      'QEL_RESET_ALL_LEADERBOARD_FILTERS',
      'LOGOUT_USER_SUCCESS',
      'RESET_ALL_CHALLENGES',
    ])
    expect(removed.sort()).toEqual(['appLanguage', 'client', 'connectAs'])
    expect(await isStored()).toBe(false)
  })

  test('keeps a whole session when the phone refuses', async () => {
    await signIn(1)
    jest.spyOn(app.storage, 'removeItem').mockRejectedValueOnce(new Error('refused'))
    await expect(app.dispatch(app.state.logout())).rejects.toThrow('refused')
    expect(app.getState().users.connected._id).toBe(ANN)
    expect(await isStored()).toBe(true)
  })
})

test('after another member signs in nothing of the first is left, not even by a late answer', async () => {
  await signIn(1)
  await isSignedIn(1)
  const { account, membership, state: actions } = app
  const file = new Blob(['picture'], { type: 'image/png' })
  const picture = { uri: 'blob:picture', type: 'image/png', file }
  const team = actions.getUserSubTeam(app.getState())!
  const late: [path: string, action: AppThunk<Promise<unknown>>, fault?: object][] = [
    [USER_PATH, actions.getUser(ANN)],
    [`/users/users/${ANN}/token/stream`, account.getStreamAppToken({ userId: ANN })],
    [`/users/users/${ANN}/clients`, membership.updateUserSettings({ newsletter: true })],
    [`/core/v3/users/${ANN}/upload`, account.uploadUserImage(picture)],
    [`/users/users/${ANN}`, account.removeAccount(), { method: 'DELETE', status: 200 }],
    ['/apps/users', actions.getUserApps()],
    ['/groups/groups', actions.getUserRootGroup(team)],
  ]
  const answers: Promise<unknown>[] = []
  for (const [path, action, fault] of late) {
    // Long enough to sign in the next member meanwhile, even on a busy machine.
    await services.arm(path, { delay: 2000, ...fault })
    answers.push(app.dispatch(action))
  }
  await pause(50)

  await signIn(3)
  await Promise.all(answers)
  await isSignedIn(3)
  const { logsError, ...state } = app.getState()
  expect(logsError).toEqual([])
  expect(state.users.streamAppToken).toBeUndefined()
  expect(state.apps.init).toBe(false)
  expect(state.groups.group).toEqual({})
  expect(JSON.stringify(state)).not.toMatch(new RegExp(`${ANN}|Ann`))
  expect(await app.credentials.getCredentials()).toEqual(services.member(3))
})

test('a member who is back gets no response of the session before, but keeps an accepted save', async () => {
  await signIn(1)
  await isSignedIn(1)
  const { newsletter } = app.state.getUserSettings(app.getState()) ?? {}
  await services.arm('/apps/users', { delay: 2000 })
  await services.arm(`/users/users/${ANN}/clients`, { delay: 2000 })
  const late = [
    app.dispatch(app.state.getUserApps()),
    app.dispatch(app.membership.updateUserSettings({ newsletter: !newsletter })),
  ]
  await pause(50)
  await app.dispatch(app.state.logout())
  await signIn(1)
  await isSignedIn(1)
  await Promise.all(late)
  expect(app.getState().apps.init).toBe(false)
  expect(app.state.getUserSettings(app.getState())?.newsletter).toBe(!newsletter)
})

test('a refusal that comes after the sign-out ends the loading and signs out nobody else', async () => {
  await services.arm(USER_PATH, { status: 401, delay: 300 })
  const late = signIn(1)
  await pause(50)
  await app.dispatch(app.state.logout())
  expect(app.getState().users.isFetchingUser).toBe(true)
  await late
  expect(app.getState().users.isFetchingUser).toBe(false)
  expect(app.types().filter(type => type === 'LOGOUT_USER_SUCCESS')).toHaveLength(1)
})

describe('the server hears of', () => {
  const sentMetadata = async () => {
    await app.dispatch(app.membership.updateUserMeta({ last: true }))
    const puts = (await services.memberRequests()).filter(({ path }) =>
      path.startsWith('/core/v3/users'),
    )
    const last = puts.at(-1)!.body as { client: { information: { metadata: UserMetadata } } }
    return last.client.information.metadata
  }

  test.each([
    [{ cookies: { mixpanel: true, braze: false } }, { optinMixpanel: true, optinBraze: false }],
    [{}, undefined],
  ])('the consent %j as %j', async (consent, optinCookiesPrivacy) => {
    await app.storage.setItem('cookiesPrivacy', JSON.stringify(consent))
    await signIn(1)
    const sent = await sentMetadata()
    expect(sent).toMatchObject({ onboardedAtApp: expect.any(String), last: true })
    expect(sent.optinCookiesPrivacy).toEqual(optinCookiesPrivacy)
  })

  test('no consent while somebody looks at the application as another member', async () => {
    await app.storage.setItem('cookiesPrivacy', '{"cookies":{"braze":true}}')
    await app.storage.setItem('connectAs', 'yes')
    await signIn(1)
    expect(await sentMetadata()).not.toHaveProperty('optinCookiesPrivacy')
  })

  test.each([
    ['closed', 3, 'closed'],
    ['closed', 1, 'denied'],
    [undefined, 0, 'notDetermined'],
  ])(
    'the push permission: %s, then %i on the phone, is %s',
    async (known, permission, expected) => {
      const { device } = globalThis as unknown as {
        device: { setPushPermission: (number: number) => void }
      }
      await signIn(1)
      await app.dispatch(app.membership.updateUserMeta({ iOSPushAuthorization: known }))
      device.setPushPermission(permission)
      await app.dispatch(app.state.getUser(ANN))
      expect(await sentMetadata()).toHaveProperty('iOSPushAuthorization', expected)
    },
  )
})

describe('trackers', () => {
  const cases: [consent: string | undefined, allowed: object, started: string[]][] = [
    [undefined, {}, ['changeUser', 'identify']],
    [undefined, { braze: false, mixpanel: false }, []],
    ['{"cookies":{"mixpanel":false,"braze":false}}', { braze: true, mixpanel: true }, []],
    ['{"cookies":{"braze":true}}', { braze: false, mixpanel: false }, ['changeUser']],
    ['{damaged', { braze: true, mixpanel: true }, []],
  ]
  test.each(cases)('with the answer %s and the list %j know the member: %j', async (...given) => {
    const [consent, allowedTrackers, started] = given
    if (consent) await app.storage.setItem('cookiesPrivacy', consent)
    await services.send('PATCH', `/dev/records/clients/${idOf('c', 1)}`, {
      features: { cookiesPrivacy: { allowedTrackers } },
    })
    await app.dispatch(app.state.setClient())
    await signIn(1)
    await pause(50)
    const calls = app.tracked.filter(call => /changeUser|identify/.test(call))
    expect(calls.sort()).toEqual(started.map(name => `${name} ${ANN}`))
    if (!started.length) expect(app.tracked).toEqual([])
    expect(app.getState().users.connected._id).toBe(ANN)
  })
})

test('analytics forget a member at the sign-out, before the next is identified', async () => {
  await app.dispatch(app.state.setClient())
  await signIn(1)
  await app.dispatch(app.state.logout())
  await signIn(2)
  await pause(50)
  const calls = app.tracked.filter(call => /^(identify|reset)/.test(call))
  expect(calls).toEqual([`identify ${ANN}`, 'reset', `identify ${idOf('a', 2)}`])
})

test('a sign-out brings back the language of the phone, also for analytics', async () => {
  await app.dispatch(app.state.setClient())
  await signIn(6)
  await app.until(({ language }) => language.appLanguage === 'fr')
  await app.dispatch(app.state.logout())
  expect(app.getState().language.appLanguage).toBe('en')
  await pause(50)
  const { i18n } = require('@/i18n') as typeof import('@/i18n')
  expect(i18n.t('offline.connection.title')).toBe('No internet connection')
  const calls = app.tracked.filter(call => /^reset|"language"/.test(call))
  expect(calls.slice(-2)).toEqual(['reset', 'registerSuperProperties {"language":"en"}'])
})

test.each([
  { id: '..', token: 'tok' },
  { id: ANN, token: 'tok\n€' },
])('the stored credentials %j count as refused', async credentials => {
  await app.credentials.setCredentials(credentials)
  await Promise.all([app.dispatch(app.session.loadUser()), app.dispatch(app.state.setClient())])
  expect(await app.credentials.getCredentials()).toBeUndefined()
  expect(app.state.getIsUserUnsettled(app.getState())).toBeUndefined()
  expect(app.getState().clientApp._id).toBe(idOf('c', 1))
})
