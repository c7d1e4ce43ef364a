import { clientActions } from '@/engine/store/client/actions'
import type { User, UserClient } from '@/engine/utils/records'
import { outlast } from '@/start/testing/giveUpWaiting'
import type { AppThunk } from '../getQelStore'
import { app, idOf, pause, services } from '../shared/testStart'

const ANN = idOf('a', 1)
const DEMO = idOf('c', 1)
const MEMBERSHIP = `/users/users/${ANN}/clients/${DEMO}`
const PROFILE = `/core/v3/users/${ANN}`

beforeEach(async () => {
  await app.dispatch(app.state.setStore())
  await app.dispatch(app.state.login(services.member(1)))
  // Waits until a first start has sent all its requests.
  await app.until(({ client, users }) => {
    const { locations } = users.connected
    return client.userClient.data && locations?.timezone === 'America/New_York'
  })
  await app.dispatch(app.membership.updateUserMeta({}))
})

const onServer = () =>
  services.get<UserClient>(`/users/users/${ANN}/clients/${DEMO}`, services.member(1).token)
const member = () => app.getState().users.connected as User
const copies = () => [member().client, app.getState().client.userClient.data]

test('settings that change at the same moment all stand on the server and in both copies', async () => {
  const settings = app.getState().client.userClient.data!.settings!
  const changed = { ...settings, measurement: 'imperial' as const }
  await services.arm(`/users/users/${ANN}/clients`, { delay: 100 })
  app.dispatch(
    clientActions.updateUserClient({ userId: ANN, clientId: DEMO, settings: changed }) as never,
  )
  await Promise.all([
    app.dispatch(app.membership.updateUserSettings({ language: 'fr' })),
    app.dispatch(app.membership.updateUserClient({ push: { news: false } }, { office: 'LYS' })),
    app.dispatch(app.membership.updateUserMeta({ license: '42' })),
  ])
  const held = await onServer()
  expect(held.settings).toMatchObject({ measurement: 'imperial', language: 'fr', newsletter: true })
  expect(held.settings!.push).toMatchObject({ news: false, activity: true })
  expect(held.information!.metadata).toMatchObject({ office: 'LYS', license: '42' })
  for (const copy of copies()) expect(copy).toMatchObject(held as object)
})

test('a reload that a save overtakes brings back nothing old', async () => {
  const { token } = services.member(1)
  const paths = [`/users/users/${ANN}?clientId=${DEMO}`, `/users/users/${ANN}/clients/${DEMO}`]
  for (const path of paths) {
    const body = await services.get(path, token)
    await services.arm(path, { method: 'GET', delay: 200, body })
  }
  const reloading = app.dispatch(app.state.getUser(ANN))
  app.dispatch(clientActions.loadUserClient({ userId: ANN, clientId: DEMO }))
  await Promise.all([
    app.dispatch(app.membership.updateUserSettings({ language: 'fr' })),
    app.dispatch(app.membership.updateUserMeta({ license: '42' })),
    app.dispatch(app.account.updateUser({ locations: { country: 'BE' } })),
  ])
  await reloading
  await app.until(({ client }) => !client.userClient.isLoading)
  const held = await onServer()
  expect(held).toMatchObject({
    settings: { language: 'fr' },
    information: { metadata: { license: '42' } },
  })
  for (const copy of copies()) expect(copy).toMatchObject(held as object)
  expect(member().locations!.country).toBe('BE')
})

test('a refused save changes nothing and does not hold up the next', async () => {
  await services.arm(`/users/users/${ANN}/clients`, { status: 500 })
  const [refused, saved] = await Promise.all([
    app.dispatch(app.membership.updateUserSettings({ newsletter: false })),
    app.dispatch(app.membership.updateUserSettings({ language: 'fr' })),
  ])
  expect(refused).toBeUndefined()
  expect(saved).toMatchObject({ type: 'UPDATE_USER_SETTINGS_SUCCESS' })
  expect((await onServer()).settings).toMatchObject({ newsletter: true, language: 'fr' })
})

describe('a save that the server carries out only after 30 seconds', () => {
  const hideProfile = () => app.dispatch(app.state.flipPrivateProfile(true))
  const flipNotification = () => app.dispatch(app.state.flipPush('activity', false))
  const saveMetadata = (key: string) => () =>
    app.dispatch(app.membership.updateUserMeta({ [key]: '42' }))
  const saveName = (first_name: string) => () =>
    app.dispatch(app.account.updateUser({ first_name })).catch(() => undefined)
  const nameOnServer = async () =>
    (await services.get<User>(`/users/users/${ANN}`, services.member(1).token)).first_name

  const pairs: [string, string, (() => unknown)[], object][] = [
    [
      'settings',
      MEMBERSHIP,
      [flipNotification, hideProfile],
      { settings: { isPrivateProfile: true, push: { activity: false } } },
    ],
    [
      'metadata',
      PROFILE,
      [saveMetadata('license'), saveMetadata('office')],
      { information: { metadata: { license: '42', office: '42' } } },
    ],
  ]

  test.each(pairs)(
    'stays, as does a later one, with %s',
    async (_, path, [first, second], saved) => {
      await outlast(services, 'PUT', path, first!)
      await second!()
      await pause(1500)
      expect(await onServer()).toMatchObject(saved)
      for (const copy of copies()) expect(copy).toMatchObject(saved)
    },
  )

  test('has failed for the form, and shows all the same', async () => {
    const save = () => app.dispatch(app.account.updateUser({ first_name: 'Anna' }))
    await expect(outlast(services, 'PUT', PROFILE, save)).rejects.toThrow()
    expect(member().first_name).toBe('Ann')
    await app.until(() => member().first_name === 'Anna')
  })

  test.each([
    ['the later name stays', saveName('Anne'), 'Anne'],
    [
      'the later name stays if it is under way meanwhile',
      async () => {
        await services.arm(PROFILE, { method: 'PUT', delay: 2000 })
        await saveName('Anne')()
      },
      'Anne',
    ],
    [
      'the name stays if the next save changes something else',
      () => app.dispatch(app.account.updateUser({ locations: { country: 'BE' } })),
      'Anna',
    ],
    [
      'the name stays if it is sent twice, and late both times',
      () => outlast(services, 'PUT', PROFILE, saveName('Anna')),
      'Anna',
    ],
  ])('%s', async (_, next, name) => {
    await outlast(services, 'PUT', PROFILE, saveName('Anna'))
    await next()
    await pause(2500)
    expect(member().first_name).toBe(name)
    expect(await nameOnServer()).toBe(name)
  })

  test.each(pairs)(
    'undoes no %s that a reload has brought back',
    async (_, path, [first, second], saved) => {
      await outlast(services, 'PUT', path, first!)
      await second!()
      // The response contains what the late save has brought back, and the next save builds on it.
      await services.arm(`/users/users/${ANN}?`, { method: 'GET', delay: 1300 })
      await Promise.all([
        app.dispatch(app.state.reloadMember(ANN)).then(() => {
          expect(member().client).toMatchObject(saved)
        }),
        app.dispatch(app.membership.updateUserClient({ newsletter: false }, {})),
      ])
      await pause(500)
      for (const copy of [await onServer(), ...copies()]) expect(copy).toMatchObject(saved)
    },
  )

  test('is not followed by another after a log-out, and changes no other member', async () => {
    await outlast(services, 'PUT', MEMBERSHIP, flipNotification, 3000)
    await hideProfile()
    await app.dispatch(app.state.logout())
    await app.dispatch(app.state.login(services.member(2)))
    const settings = { ...member().client!.settings, language: 'fr' }
    await services.forgetRequests()
    await app.dispatch(app.membership.updateUserSettings({ language: 'fr' }))
    await pause(3500)
    const saves = (await services.memberRequests()).filter(({ path }) => path.endsWith('/settings'))
    expect(saves.map(({ body }) => body)).toEqual([{ settings }])
  })
})

test('a reload without a response ends without an error', async () => {
  const reload = () => app.dispatch(app.state.reloadMember(ANN))
  await expect(
    outlast(services, 'GET', `/users/users/${ANN}`, reload, 'forever'),
  ).resolves.toBeUndefined()
})

test('metadata shows at once, and stays when the server refuses it', async () => {
  await services.arm(`/core/v3/users/${ANN}`, { status: 500 })
  const saving = app.dispatch(app.membership.updateUserMeta({ license: '42' }))
  expect(app.state.getClientMetadata(app.getState())).toMatchObject({ license: '42' })
  await saving
  expect(app.actions.at(-1)).toMatchObject({ type: 'UPDATE_USER_META_ERROR' })
  for (const copy of copies()) expect(copy!.information!.metadata).toMatchObject({ license: '42' })
})

const metadataOfCopies = () => copies().map(copy => copy?.information?.metadata)
const reload = async () => {
  await app.dispatch(app.state.getUser(ANN))
  await app.until(({ client }) => !client.userClient.isLoading)
}
const saveThroughEngine = (settings: UserClient['settings']) =>
  app.dispatch(clientActions.updateUserClient({ userId: ANN, clientId: DEMO, settings }))

test('metadata that waits or was refused lies over every answer, until the sign-out', async () => {
  await services.arm(`/core/v3/users/${ANN}`, { status: 500 })
  saveThroughEngine({ ...member().client!.settings, language: 'fr' })
  const saving = app.dispatch(app.membership.updateUserMeta({ license: '42' }))
  const seen = new Set<unknown>()
  const stop = app.subscribe(() => metadataOfCopies().forEach(held => seen.add(held?.license)))
  await saving
  await reload()
  stop()
  expect([...seen]).toEqual(['42'])

  await app.dispatch(app.state.logout())
  await app.dispatch(app.state.login(services.member(2)))
  expect(app.state.getClientMetadata(app.getState())).not.toHaveProperty('license')
})

test('metadata that the server has accepted gives way to what it says later', async () => {
  await services.arm(`/core/v3/users/${ANN}`, { status: 500 })
  await app.dispatch(app.membership.updateUserMeta({ license: 'refused' }))
  await app.dispatch(app.membership.updateUserMeta({ license: 'accepted' }))
  const elsewhere = { metadata: { license: 'later' } }
  await services.send('PUT', MEMBERSHIP, elsewhere, services.member(1).token)
  await reload()
  for (const held of metadataOfCopies()) expect(held).toMatchObject(elsewhere.metadata)
})

test("blocks taken from the member's record do not undo the save before", async () => {
  await reload()
  const settings = member().client!.settings!
  saveThroughEngine({ ...settings, push: { ...settings.push, news: false } })
  saveThroughEngine({ ...settings, email: { ...settings.email, partners: true } })
  await app.until(({ client }) => client.userClient.data?.settings?.email?.partners)
  expect((await onServer()).settings!.push).toMatchObject({ news: false })
})

describe('a member whose record came without the membership', () => {
  const saves = {
    metadata: () => app.membership.updateUserMeta({ license: '42' }),
    settings: () => app.membership.updateUserSettings({ newsletter: false }),
    both: () => app.membership.updateUserClient({ newsletter: false }, { license: '42' }),
  }
  const countSaves = async () =>
    (await services.memberRequests()).filter(({ method }) => method === 'PUT').length

  beforeEach(async () => {
    await services.arm(`/users/users/${ANN}?`, { body: { ...member(), client: undefined } })
    await services.arm(MEMBERSHIP, { method: 'GET', status: 500, times: 1000 })
    await reload()
    await app.dispatch(app.membership.updateUserMeta({}))
    await services.post('/dev/reset')
  })

  test.each(['metadata', 'settings', 'both'] as const)('a save of %s wipes nothing', async kind => {
    const before = await onServer()
    await services.arm(MEMBERSHIP, { method: 'GET', status: 500 })
    await app.dispatch(saves[kind]() as AppThunk<Promise<unknown>>)
    expect(await countSaves()).toBe(0)

    await app.dispatch(saves[kind]() as AppThunk<Promise<unknown>>)
    expect(await countSaves()).toBe(1)
    const after = await onServer()
    expect(after.settings).toEqual({ ...before.settings, newsletter: kind === 'metadata' })
    expect(after.information!.metadata).toMatchObject(before.information!.metadata!)
    for (const copy of copies()) expect(copy).toMatchObject(after as object)
  })

  test('a save goes out when the server says that there is none', async () => {
    await services.arm(MEMBERSHIP, { method: 'GET', status: 404 })
    await app.dispatch(saves.metadata())
    expect((await onServer()).information!.metadata).toMatchObject({ license: '42' })
  })
})

test('a save whose turn comes after the sign-out is not sent', async () => {
  await services.arm(`/users/users/${ANN}/clients`, { delay: 200 })
  const saves = [
    app.dispatch(app.membership.updateUserSettings({ language: 'fr' })),
    app.dispatch(app.membership.updateUserSettings({ newsletter: false })),
  ]
  await pause(50)
  await app.dispatch(app.state.logout())
  expect(await Promise.all(saves)).toEqual([undefined, undefined])
  expect((await onServer()).settings).toMatchObject({ language: 'fr', newsletter: true })
  expect(app.getState().users.connected).toEqual({})
})

test('a form that asks for the country alone keeps city, time zone and address', async () => {
  const { city, shipping } = member().locations!
  await app.dispatch(app.account.updateUser({ locations: { country: 'BE' }, first_name: 'Anna' }))
  await app.dispatch(app.state.getUser(ANN))
  const locations = { city, shipping, country: 'BE', timezone: 'America/New_York' }
  expect(member()).toMatchObject({ first_name: 'Anna', last_name: 'Lee', locations })
  await services.arm(`/core/v3/users/${ANN}`, { status: 400, body: { name: 'INVALID' } })
  await expect(app.dispatch(app.account.updateUser({ gender: 'M' }))).rejects.toEqual({
    name: 'INVALID',
  })
})

test.each(['removeUserClient', 'removeAccount'] as const)(
  '%s signs out once the server has deleted, and not before',
  async operation => {
    await services.arm(`/users/users/${ANN}`, { status: 500 })
    await expect(app.dispatch(app.account[operation]())).rejects.toBeUndefined()
    expect(member()._id).toBe(ANN)
    await app.dispatch(app.account[operation]())
    await app.until(({ users }) => !users.connected._id)
    expect(await app.credentials.getToken()).toBeUndefined()
  },
)

test.each(['removeUserClient', 'removeAccount'] as const)(
  '%s whose answer is lost has not failed',
  async operation => {
    await services.arm(`/users/users/${ANN}`, { method: 'DELETE', cut: true })
    await app.dispatch(app.account[operation]())
    expect(member()._id).toBeUndefined()
  },
)

test('other members and the key to the team feeds are read', async () => {
  expect(await app.dispatch(app.account.getUserById(idOf('a', 2)))).toMatchObject({
    name: 'Ben Ortiz',
  })
  expect(await app.dispatch(app.account.getUserById('nobody'))).not.toHaveProperty('_id')
  await app.dispatch(app.account.getStreamAppToken({ userId: ANN }))
  expect(app.state.getStreamAppToken(app.getState())).toEqual(expect.any(String))
})

test('a new picture shows after the upload', async () => {
  const file = new Blob(['picture'], { type: 'image/png' })
  const before = member().picture
  const picture = { uri: 'blob:picture', type: 'image/png', file }
  expect(await app.dispatch(app.account.uploadUserImage(picture))).toMatchObject({ _id: ANN })
  expect(member().picture).not.toBe(before)
})

test('an accepted picture shows also when the member cannot be reloaded', async () => {
  await services.arm(`/users/users/${ANN}?`, { status: 500 })
  const picture = { uri: 'blob:picture', type: 'image/png', file: new Blob(['picture']) }
  await app.dispatch(app.account.uploadUserImage(picture))
  expect(member().picture).toBe('blob:picture')
})

test('a phone is added to the member once', async () => {
  const phone = { type: 'idfa', id: 'phone-1' }
  await app.dispatch(app.membership.updateUserDevices(phone))
  app.actions.length = 0
  await app.dispatch(app.membership.updateUserDevices(phone))
  await app.dispatch(app.membership.updateUserDevices())
  expect(app.types()).toEqual([])
  expect((await onServer()).information!.metadata!.devices).toEqual([phone])
})
