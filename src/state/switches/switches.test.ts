import type { UserClient } from '@/engine/utils/records'
import { idOf, services, startStore } from '@/start/testing/sampleClub'
import { tokenOf } from '../../../local-services/requests'
import { updateUserSettings } from '../users/membership'
import { getConnectedUser } from '../users/selectors'
import { logout } from '../users/session'
import {
  flipNotifications,
  flipPrivateProfile,
  flipPush,
  isNotificationOn,
  isPrivateProfileOn,
  reloadMember,
} from './switches'

const ANN = idOf('a', 1)
const MEMBERSHIP = `/users/users/${ANN}/clients/${idOf('c', 1)}`

const onServer = async () =>
  (await services.get<UserClient>(MEMBERSHIP, tokenOf({ _id: ANN }))).settings

const start = async (settings: object = {}) => {
  await services.send(
    'PUT',
    `${MEMBERSHIP}/settings`,
    { settings: { language: 'en', ...settings } },
    tokenOf({ _id: ANN }),
  )
  const store = await startStore(1)
  // Waits for the saves that a sign-in starts by itself.
  await store.dispatch(reloadMember(ANN))
  await services.forgetRequests()
  return store
}

beforeEach(() => jest.spyOn(console, 'error').mockImplementation(() => {}))

test('quick flips on several screens show at once, and all arrive', async () => {
  const { dispatch, getState } = await start({ push: { retired: true }, email: { retired: true } })
  await services.arm(MEMBERSHIP, { method: 'PUT', delay: 50, times: 6 })
  const saves = [
    dispatch(updateUserSettings({ measurement: 'imperial' })),
    dispatch(flipPrivateProfile(true)),
    dispatch(flipPush('activity', false)),
    dispatch(flipPush('teamMessage', false)),
    dispatch(flipNotifications('push', ['news'], true)),
    dispatch(flipNotifications('email', ['partners'], true)),
  ]
  expect(isPrivateProfileOn(getState())).toBe(true)
  expect(isNotificationOn(getState(), 'push', 'activity')).toBe(false)
  await Promise.all(saves)
  expect(await onServer()).toEqual({
    language: 'en',
    measurement: 'imperial',
    isPrivateProfile: true,
    push: { activity: false, teamMessage: false, news: true },
    email: { partners: true },
  })
})

test('a list keeps the keys of the menu rows, also where the client does not offer them', async () => {
  const features = { notificationsConfig: { push: ['news'] } }
  await services.send('PATCH', `/dev/records/clients/${idOf('c', 1)}`, { features })
  const { dispatch } = await start({ push: { activity: false, challenges: true } })
  await dispatch(flipNotifications('push', ['news'], true))
  expect((await onServer())?.push).toEqual({ activity: false, news: true })
})

test('a refused flip goes back alone, and does not travel with the next save', async () => {
  const { dispatch, getState } = await start()
  await services.arm(MEMBERSHIP, { method: 'PUT', status: 500 })
  const refused = dispatch(flipNotifications('push', ['news'], true))
  await Promise.all([refused, dispatch(flipNotifications('push', ['challenges'], true))])
  expect(isNotificationOn(getState(), 'push', 'news')).toBe(false)
  expect(isNotificationOn(getState(), 'push', 'challenges')).toBe(true)
  expect((await onServer())?.push).toEqual({ challenges: true })
})

test.each([
  ['alone', false],
  ['before another save', true],
])('after a lost answer %s the switch ends on what the server holds', async (_, isFollowed) => {
  const { dispatch, getState } = await start()
  await services.arm(MEMBERSHIP, { method: 'PUT', cut: true })
  await services.arm(MEMBERSHIP, { method: 'PUT', delay: 200 })
  await Promise.all([
    dispatch(flipPrivateProfile(true)),
    isFollowed && dispatch(flipPush('activity', false)),
  ])
  expect(isPrivateProfileOn(getState())).toBe(!isFollowed)
  expect(Boolean((await onServer())?.isPrivateProfile)).toBe(!isFollowed)
})

test('a reload signs nobody out, and is not sent for a member who has left', async () => {
  const { dispatch, getState } = await start()
  await services.arm(`/users/users/${ANN}`, { method: 'GET', status: 401, times: 2 })
  await dispatch(reloadMember(ANN))
  expect(getConnectedUser(getState())._id).toBe(ANN)

  await dispatch(logout())
  await services.forgetRequests()
  await dispatch(reloadMember(ANN))
  const requests = await services.requests()
  expect(requests.filter(({ path }) => path === `/users/users/${ANN}`)).toEqual([])
})
