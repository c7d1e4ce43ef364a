import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { idOf, services, startStore } from '@/start/testing/sampleClub'
import { FlatList } from 'react-native'
import * as preparation from '@/components/screens/share/prepareRaceShare'
import { ShareRaceButton } from '@/components/screens/share/ShareRaceButton'
import { ScreenNames } from '@/config/routes'
import { renderScreen } from '@/start/testing/renderScreen'
import { logout } from '@/state'
import { ChallengeScreen } from '../page/ChallengeScreen'
import { RaceRankingScreen } from './RaceRankingScreen'
import { RaceResultScreen } from './RaceResultScreen'
import * as texts from './raceTexts'

jest.mock('@/components/screens/leaderboard/ranking/CountryFlag', () => ({
  CountryFlag: () => null,
}))
jest.mock('@/device/installedApps', () => ({ isAppInstalled: async () => false }))

const [ANN, BEN] = [1, 2]
const AUTUMN = idOf('d', 7)
const SLOWLY = { timeout: 20_000 }

const find = (text: string | RegExp) => screen.findByText(text, {}, SLOWLY)

const scrollBy10 = (list: { props: { onScroll?: (event: object) => void } }) =>
  list.props.onScroll?.({
    nativeEvent: { contentOffset: { y: 10 }, layoutMeasurement: { height: 500 } },
  })

beforeEach(() => {
  // Some tests let requests fail, which logs warnings.
  jest.spyOn(console, 'warn').mockImplementation()
})
afterEach(() => jest.restoreAllMocks())

test.each([
  [3725.9, '1h 2m 5s', '01:2:5'],
  [0, '0h 0m 0s', '00:0:0'],
  [90_061, '25h 1m 1s', '25:1:1'],
  [undefined, '-', '-'],
])('%s seconds read %s, and %s on a card', (seconds, time, chrono) => {
  expect([texts.formatRaceTime(seconds), texts.formatChrono(seconds)]).toEqual([time, chrono])
})

test.each([
  [{ firstName: 'Ann', lastName: 'Lee' }, ['Ann Lee', 'Ann', 'AL']],
  [{ lastName: 'Lee' }, ['Lee', 'Lee', 'L']],
  [{}, ['ds-users.no_name_user', 'ds-users.no_name_user', '?']],
  [
    { firstName: 'Ann', isActive: false },
    ['ds-rankings.deleted.user', 'ds-rankings.deleted.user', '?'],
  ],
])('the runner %j is named %j', (user, names) => {
  const { initials, name, shortName } = texts.describeRunner({ _id: '1', ...user }, key => key)
  expect([name, shortName, initials]).toEqual(names)
})

test('who never entered sees the way to the results', async () => {
  const store = await startStore(BEN)
  const { navigation } = renderScreen(ChallengeScreen, { params: { id: AUTUMN }, store })
  await find('This race is over.')
  await waitFor(() => expect(store.getState().rankings.userChallengeRanking).toEqual({}), SLOWLY)
  fireEvent.press(screen.getByText('Final results'))
  expect(navigation.getCurrentRoute()).toMatchObject({
    name: ScreenNames.RACE_RESULTS,
    params: { id: AUTUMN },
  })
})

test('each opening of the page asks once more for a result that was missing', async () => {
  const store = await startStore(ANN)
  const row = `/rankings/clients/${idOf('c', 1)}/users/leaderboard/${idOf('a', ANN)}`
  await services.arm(row, { status: 404 })
  const open = () => renderScreen(ChallengeScreen, { params: { id: AUTUMN }, store })
  open()
  await waitFor(() => expect(store.getState().rankings.userChallengeRanking).toEqual({}), SLOWLY)
  screen.unmount()
  open()
  await find('Share my race')
  expect((await services.requests()).filter(({ path }) => path === row)).toHaveLength(2)
})

test('a race that cannot be loaded says so; then a seat leads on to the profile', async () => {
  const store = await startStore(ANN)
  await services.arm(`/core/v3/challenges/${AUTUMN}?`, { status: 500 })
  const { navigation } = renderScreen(RaceResultScreen, { params: { id: AUTUMN }, store })
  fireEvent.press(await find('Try again'))
  fireEvent.press(await find('Zach'))
  fireEvent.press(await find('See profile'))
  expect(navigation.getCurrentRoute()).toMatchObject({
    name: ScreenNames.PROFILE,
    params: { initialRoute: ScreenNames.RACE_RESULTS },
  })
})

test.each([
  ['ON_GOING', 0],
  ['SUCCESS', 1],
])(
  "while the group's status is %s, a finisher's page has %d cards beside the panel",
  async (...row) => {
    const [status, cards] = row
    await services.send('PATCH', `/dev/records/challenges/${AUTUMN}`, {
      groupChallenge: { status },
    })
    renderScreen(ChallengeScreen, { params: { id: AUTUMN }, store: await startStore(ANN) })
    await find(/^Congratulations, Ann/)
    expect(screen.queryAllByText('You have completed this challenge.')).toHaveLength(cards)
  },
)

test("a finisher's own result that has failed comes with the retry", async () => {
  const store = await startStore(ANN)
  const row = `/rankings/clients/${idOf('c', 1)}/users/leaderboard/${idOf('a', ANN)}`
  await services.arm(row, { status: 500 })
  renderScreen(RaceResultScreen, { params: { id: AUTUMN }, store })
  fireEvent.press(await find('Try again'))
  await find('Share my race')
})

test.each([
  ['page', ChallengeScreen, 'Final results'],
  ['results', RaceResultScreen, 'Zach'],
])('a finisher who is not ranked meets no failure: the %s of a race', async (...row) => {
  const [, Screen, text] = row
  const store = await startStore(ANN)
  const leaderboard = `/rankings/clients/${idOf('c', 1)}/users/leaderboard`
  await services.arm(`${leaderboard}/${idOf('a', ANN)}`, { status: 404, times: 9 })
  // Delays the list, so that it arrives after the 404.
  await services.arm(`${leaderboard}?`, { delay: 500 })
  renderScreen(Screen, { params: { id: AUTUMN }, store })
  await find(text)
  expect(screen.queryByText('Try again')).toBeNull()
})

test('a further page draws no row again, and who is not ranked has no pinned card', async () => {
  renderScreen(RaceRankingScreen, { params: { id: AUTUMN }, store: await startStore(BEN) })
  await find('Zach Bell')
  const drawings = jest.spyOn(texts, 'describeRunner')
  const list = () => screen.UNSAFE_getByType(FlatList)
  await act(async () => scrollBy10(list()))
  await waitFor(() => expect(list().props.data).toHaveLength(45), SLOWLY)
  expect(drawings.mock.calls.map(([user]) => user?.firstName)).not.toContain('Zach')
  expect(screen.queryByTestId('pinned-row')).toBeNull()
})

test('a runner whom a faster one has moved on to the next page stands once', async () => {
  const leaderboard = `/rankings/clients/${idOf('c', 1)}/users/leaderboard`
  const rows = Array.from({ length: 31 }, (_, place) => ({
    user: { _id: `${place}` },
    duration: {},
  }))
  for (const data of [rows.slice(0, 30), rows.slice(29)]) {
    await services.arm(`${leaderboard}?`, { body: { data, meta: { count: 31 } } })
  }
  renderScreen(RaceRankingScreen, { params: { id: AUTUMN }, store: await startStore(BEN) })
  const list = () => screen.UNSAFE_getByType(FlatList)
  await waitFor(() => expect(list().props.data).toHaveLength(30), SLOWLY)
  await act(async () => scrollBy10(list()))
  await waitFor(() => expect(list().props.data).toEqual(rows), SLOWLY)
})

test.each([
  ['stays', ScreenNames.SHARE_CAROUSEL],
  ['leaves', ScreenNames.PROFILE],
  ['signs out', 'test'],
])('who %s while a share is prepared ends on %s', async (deed, route) => {
  const store = await startStore(ANN)
  const params = await preparation.prepareRaceShare(store, { challengeId: AUTUMN })
  let finish = () => {}
  const prepare = jest
    .spyOn(preparation, 'prepareRaceShare')
    .mockReturnValue(new Promise(resolve => (finish = () => resolve(params))))
  const button = <ShareRaceButton challengeId={AUTUMN} entryPoint="feed" />
  const { navigation } = renderScreen(button, { store })
  fireEvent.press(screen.getByText('Share my race'))
  await waitFor(() => expect(prepare).toHaveBeenCalled(), SLOWLY)
  await act(async () => {
    if (deed === 'leaves') navigation.navigate(ScreenNames.PROFILE)
    if (deed === 'signs out') await store.dispatch(logout())
  })
  await act(async () => finish())
  expect(navigation.getCurrentRoute()?.name).toBe(route)
})
