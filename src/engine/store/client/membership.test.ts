import type { UserClient } from '@/engine/utils/records'

import { clientId, engine, openStore, services, signIn, tokenOf, userId } from '../shared/testStore'

beforeEach(() => signIn(userId))

const openMembership = async () => {
  const store = openStore()
  const { clientActions, clientSelectors } = engine
  store.dispatch(clientActions.loadUserClient({ userId, clientId }))
  const settings = await store.eventually(clientSelectors.userClientSettingsSelector)
  const save = (fields: object) =>
    store.dispatch(clientActions.updateUserClient({ userId, clientId, ...fields }))
  const readServer = () =>
    services.get<UserClient>(`/users/users/${userId}/clients/${clientId}`, tokenOf({ _id: userId }))
  return { ...store, settings, save, readServer }
}

test('settings saved at the same moment both stand, and a refused save holds up none', async () => {
  const { getState, eventually, settings, save, readServer, types } = await openMembership()
  await services.arm('/users/users', { delay: 100 })
  await services.arm('/users/users', { status: 500 })
  save({ settings: { ...settings, push: { activity: false } } })
  save({ settings: { ...settings, measurement: 'imperial' } })
  save({ settings: { ...settings, email: { newsletter: true } }, metadata: { license: '12' } })
  await eventually(() => types.filter(type => type.startsWith('QEL_UPDATE')).length === 6)

  const expected = { ...settings, push: { activity: false }, email: { newsletter: true } }
  expect(getState().client.userClient.data!.settings).toEqual(expected)
  expect(await readServer()).toMatchObject({
    settings: expected,
    information: { metadata: { license: '12' } },
  })
})

test('a switch moved there and back ends where the member left it', async () => {
  const { eventually, settings, save, readServer, types } = await openMembership()
  const move = (activity: boolean) => save({ settings: { ...settings, push: { activity } } })
  const { activity = false } = settings.push ?? {}
  move(!activity)
  move(activity)
  await eventually(() => types.filter(type => type.endsWith('UPDATE_USER_CLIENT_SUCCESS'))[1])
  expect((await readServer()).settings!.push).toEqual({ activity })
})

test('so does a plain setting, and a block that is saved in between stands', async () => {
  const { eventually, settings, save, readServer, types } = await openMembership()
  const email = { partners: true }
  save({ settings: { ...settings, measurement: 'imperial' } })
  save({ settings: { ...settings, email } })
  save({ settings: { ...settings, measurement: 'metric' } })
  await eventually(() => types.filter(type => type.endsWith('UPDATE_USER_CLIENT_SUCCESS'))[2])
  expect(settings.measurement).toBe('metric')
  expect((await readServer()).settings).toEqual({ ...settings, email })
})

test('a save after a failed load keeps the other settings', async () => {
  const { settings, readServer } = await openMembership()
  const { dispatch, eventually } = openStore()
  const { clientActions, clientSelectors } = engine
  const email = { partners: true }
  await services.arm('/users/users', { status: 500 })
  dispatch(clientActions.loadUserClient({ userId, clientId }))
  dispatch(clientActions.updateUserClient({ userId, clientId, settings: { email } }))
  await eventually(state => clientSelectors.userClientSettingsSelector(state)?.email?.partners)
  expect((await readServer()).settings).toEqual({ ...settings, email })
})

test('a save whose turn comes after the sign-out is not sent', async () => {
  const { dispatch, settings, save, readServer } = await openMembership()
  await services.arm('/users/users', { delay: 150 })
  save({ settings: { ...settings, newsletter: !settings.newsletter } })
  save({ settings: { ...settings, language: 'fr' } })
  await new Promise(resolve => setTimeout(resolve, 50))
  dispatch({ type: 'LOGOUT_USER_SUCCESS' })
  await new Promise(resolve => setTimeout(resolve, 250))
  expect((await readServer()).settings).toEqual({ ...settings, newsletter: !settings.newsletter })

  const next = await openMembership()
  next.save({ settings: { ...next.settings, language: 'fr' } })
  await next.eventually(state => state.client.userClient.data?.settings?.language === 'fr')
})

test('takes over what the application saved, once a record is held', async () => {
  const { dispatch, getState, settings } = await openMembership()
  const { clientSelectors } = engine
  dispatch({ type: 'UPDATE_USER_SETTINGS_SUCCESS', settings: { ...settings, newsletter: true } })
  dispatch({ type: 'UPDATE_USER_META_SUCCESS', metadata: { license: '7' } })
  dispatch({ type: 'UPDATE_USER_CLIENT_SUCCESS', settings: { language: 'fr' } })
  expect(clientSelectors.userClientSettingsSelector(getState())).toEqual({ language: 'fr' })
  expect(clientSelectors.userClientMetadataSelector(getState())).toEqual({ license: '7' })

  const empty = openStore()
  empty.dispatch({ type: 'UPDATE_USER_CLIENT_SUCCESS', settings: { language: 'fr' } })
  expect(empty.getState().client.userClient.data).toBeNull()
  expect(clientSelectors.userClientMetadataSelector(empty.getState())).toBe(
    clientSelectors.userClientMetadataSelector(empty.getState()),
  )
})
