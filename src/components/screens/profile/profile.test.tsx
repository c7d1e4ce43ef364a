import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { LinearGradient } from 'expo-linear-gradient'
import { Text } from 'react-native'
import { ScreenNames } from '@/config/routes'
import { inAppBrowser } from '@/device/inAppBrowser'
import { changeLanguage } from '@/i18n'
import { renderScreen } from '@/start/testing/renderScreen'
import { idOf, services, startStore } from '@/start/testing/sampleClub'
import { loadCompany } from '@/state/groups/injectors'
import { BadgesScreen } from './badges/BadgesScreen'
import { ProfileScreen } from './ProfileScreen'
import { ProfileStatItem } from './stats/ProfileStatItem'

jest.mock('@/device/inAppBrowser', () => ({ inAppBrowser: { open: jest.fn(async () => {}) } }))

const [ANN, BEN, FEMI, GUS] = [1, 2, 6, 7]
const STATS = `/stats/stats/users/${idOf('a', ANN)}/activities`
const BADGES = `/core/v3/users/${idOf('a', ANN)}/challenges/badges`
const patience = { timeout: 30_000 }

const show = async (of?: number, as = ANN) =>
  renderScreen(ProfileScreen, {
    edition: 'marvo',
    params: of ? { userId: idOf('a', of) } : undefined,
    store: await startStore(as),
  })
const find = (text: string | RegExp) => screen.findByText(text, {}, patience)
const until = (check: () => unknown) => waitFor(check, patience)
const sent = async (path: string) => (await services.requests()).filter(each => each.path === path)
const points = (pointsSum: number) => ({ data: { aggregations: [], pointsSum } })

beforeEach(() => jest.spyOn(console, 'error').mockImplementation())

test.each([
  [ANN, 'points', 1, '1 point'],
  [ANN, 'steps', 12_345, '12,345 steps'],
  [ANN, 'pushes', 2, '2 pushes'],
  [ANN, 'distance', 1500, '2 km'],
  [FEMI, 'distance', 1000, '0,62 miles'],
  [ANN, 'walking', 3, undefined],
  [ANN, 'curling', 3, undefined],
])('member %i reads %s of %i as %s', async (member, type, value, text) => {
  renderScreen(<ProfileStatItem type={type} value={value} />, { store: await startStore(member) })
  expect(screen.queryByText(/./)?.props.children.trim()).toBe(text)
})

test("a pill takes the edition's own icon and look", async () => {
  const distance = jest.fn(() => <Text>own icon</Text>)
  renderScreen(<ProfileStatItem type="distance" value={1000} />, {
    contexts: { AppContext: { profileContextIcons: { distance } } },
    edition: 'dellin',
    store: await startStore(ANN),
  })
  expect(screen.getByText('own icon')).toBeTruthy()
  expect(distance).toHaveBeenCalledWith({ color: expect.any(String), isValid: true })
  expect(screen.getByText(/^1 km/)).toHaveStyle({ color: '#FFFFFF' })
  expect(screen.UNSAFE_getByType(LinearGradient).props.colors).toEqual(['#FF0042', '#FF0042'])
})

test('a late answer for the other period changes nothing', async () => {
  await services.arm(STATS, { body: points(11), delay: 1000 })
  await services.arm(STATS, { body: points(22) })
  await show()
  await until(async () => expect(await sent(STATS)).toHaveLength(1))
  fireEvent.press(screen.getByText('This year'))
  await find(/^22 points/)
  await until(async () => expect(await sent(STATS)).toMatchObject([{ status: 200 }, {}]))
  await find(/race badges/)
  expect(screen.queryByText(/^11 points/)).toBeNull()
})

test('failed figures and a failed list of badges leave the rest, and can be tried again', async () => {
  await services.arm(STATS, { status: 500 })
  await services.arm(BADGES, { status: 500 })
  const { navigation } = await show()
  await find(/^\d+ \w+ badges/)
  await until(() => expect(screen.getAllByText('Try again')).toHaveLength(2))
  fireEvent.press(screen.getAllByText('Try again')[1]!)
  await until(() => expect(screen.getAllByText(/^\d+ \w+ badges/)).toHaveLength(2))
  fireEvent.press(screen.getByText('Try again'))
  await find(/\d points/)

  fireEvent.press(screen.getByText('Harbour Runners'))
  expect(navigation.getCurrentRoute()).toMatchObject({
    name: ScreenNames.GENERAL_LEADERBOARD,
    params: { subTeamId: idOf('b', 11), teamName: 'Harbour Runners' },
  })
})

test('the same screen shows an ambassador, a private and an unknown member in turn', async () => {
  const { navigation } = await show(BEN)
  const turnTo = (member: number) =>
    act(() => navigation.navigate(ScreenNames.PROFILE, { userId: idOf('a', member) }))
  await find('Ambassador')
  await find(/\d points?/)
  expect(screen.queryByLabelText('Edit my profile')).toBeNull()

  turnTo(FEMI)
  await find('Femi keeps this profile private.')
  expect(screen.queryByText(/points|badge|This month|Ambassador/)).toBeNull()

  turnTo(999)
  await find('Try again')
  expect(screen.getByRole('button', { name: 'Back' })).toBeTruthy()
})

test('a member with lite features sees no team on any profile', async () => {
  const { store } = await show(BEN, GUS)
  act(() => store.dispatch(loadCompany()))
  await find(/race badge/)
  await until(() => expect(screen.queryByText('Harbour Runners')).toBeNull())
})

test('the editor opens also for a press that comes early, in the language chosen last', async () => {
  const open = jest.mocked(inAppBrowser.open)
  const { store } = await show()
  fireEvent.press(screen.getByLabelText('Edit my profile'))
  await until(() => expect(open).toHaveBeenCalledTimes(1))
  expect(open.mock.lastCall?.[0]).toMatch(
    /profile\/edit\?authorization=tok-\S+==&user-id=a0+1&client-id=c0+1&webview=1&language=en$/,
  )
  await act(() => store.dispatch(changeLanguage({ language: 'fr' })))
  fireEvent.press(await screen.findByLabelText('Modifier mon profil', {}, patience))
  expect(open).toHaveBeenCalledTimes(2)
  expect(open.mock.lastCall?.[0]).toMatch(/language=fr$/)
})

test('the badges screen asks for a failed page again only when told to', async () => {
  const { store } = await show()
  await find(/challenge badges/)
  screen.unmount()
  await services.arm(`${BADGES}?`, { status: 500 })
  const params = { badgesType: 'standard', userId: idOf('a', ANN) }
  renderScreen(BadgesScreen, { edition: 'marvo', params, store })
  fireEvent.press(await find('Try again'))
  await until(() => expect(store.getState().badges.userStandardBadges.data).toHaveLength(32))
  const skips = (await sent(BADGES)).map(({ query }) => (query as { skip?: string }).skip)
  expect(skips.filter(Number)).toEqual(['16', '16'])
})
