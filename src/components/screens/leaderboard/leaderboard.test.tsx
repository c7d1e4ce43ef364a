import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native'
import { idOf, services, startStore } from '@/start/testing/sampleClub'
import { FlatList } from 'react-native'
import { ScreenNames } from '@/config/routes'
import { displayUtils } from '@/engine/utils'
import { renderScreen } from '@/start/testing/renderScreen'
import { getUserSubTeam, login, logout, type QelStore } from '@/state'
import { getUserRootGroup } from '@/state/groups/rootGroup'
import { tokenOf } from '../../../../local-services/requests'
import { ChallengeRankingScreen } from './ChallengeRankingScreen'
import { GeneralLeaderboardScreen } from './GeneralLeaderboardScreen'

const [ANN, EVE, GUS] = [1, 5, 7]
const RANKINGS = `/rankings/clients/${idOf('c', 1)}`
const SLOWLY = { timeout: 20_000 }

const configure = (features: object) =>
  services.send('PATCH', `/dev/records/clients/${idOf('c', 1)}`, { features })

const open = (
  store: QelStore,
  params?: object,
  record:
    typeof GeneralLeaderboardScreen | typeof ChallengeRankingScreen = GeneralLeaderboardScreen,
) => renderScreen(record, { edition: 'marvo', params, store })

const find = async (text: string | RegExp) => (await screen.findAllByText(text, {}, SLOWLY))[0]!
const press = async (text: string | RegExp) => fireEvent.press(await find(text))
const findPinned = async () => within(await screen.findByTestId('pinned-row', {}, SLOWLY))

const readsOf = async (path: RegExp) =>
  (await services.requests())
    .filter(request => path.test(request.path))
    .map(({ query }) => query as Record<string, string>)
const pages = () => readsOf(/leaderboard$/)
const ownRows = () => readsOf(/leaderboard\/\w+$/)

beforeEach(async () => {
  // Failed requests log a warning.
  jest.spyOn(console, 'warn').mockImplementation()
  await configure({ leaderboard: { period: { default: 'none', none: true } } })
})
afterEach(() => jest.restoreAllMocks())

test('a cancelled choice is never sent; a confirmed one starts the next view, but not for the next member', async () => {
  const store = await startStore(ANN)
  open(store)
  await findPinned()
  await press('Filters')
  await press('This week')
  await press('Cancel')
  await press('Demo Company')
  await find('Hill Walkers')
  await press('Filters')
  for (const choice of ['This year', 'Activities', 'Per member', 'Apply']) await press(choice)
  await waitFor(async () => expect(await pages()).toHaveLength(3), SLOWLY)
  screen.unmount()

  open(store)
  await find("This year's ranking")
  await waitFor(async () => expect(await pages()).toHaveLength(4), SLOWLY)
  expect((await pages()).map(({ progress, sort, subgroup }) => [subgroup, progress, sort])).toEqual(
    [
      ['false', undefined, '-points'],
      ['true', undefined, '-points'],
      ['true', 'year', '-activitiesCountPerMembersCount'],
      ['false', 'year', '-activitiesCount'],
    ],
  )
  screen.unmount()

  await store.dispatch(logout())
  const id = idOf('a', 2)
  await store.dispatch(login({ id, token: tokenOf({ _id: id }) }))
  open(store)
  await find('All-time ranking')
  await findPinned()
})

test.each([{ status: 500 }, { cut: true }])(
  'a first page that meets %j says so, and recovers',
  async fault => {
    const store = await startStore(ANN)
    await services.arm(RANKINGS, fault)
    open(store)
    await find('Try again')
    expect(screen.queryByText(/Nobody is ranked/)).toBeNull()
    await press('Try again')
    await findPinned()
  },
)

const late = { group: { _id: 'late', name: 'Latecomers' } }
test.each([
  ['page', 'leaderboard', { data: [late], meta: { count: 1 } }],
  ['own row', 'leaderboard/', { data: late }],
])('the late %s of an earlier filter changes nothing', async (_case, end, body) => {
  const store = await startStore(ANN)
  const path = `${RANKINGS}/groups/${end}`
  const findFirst = async () => (await services.requests()).find(each => each.path.startsWith(path))
  await services.arm(path, { body, delay: 2000 })
  open(store)
  await waitFor(async () => expect(await findFirst()).toBeDefined(), SLOWLY)
  for (const choice of ['Filters', 'This year', 'Apply']) await press(choice)
  await findPinned()
  await waitFor(async () => expect((await findFirst())?.status).toBe(200), SLOWLY)
  // After one more round trip, the late response has been read.
  await act(pages)
  expect(screen.queryByText('Latecomers')).toBeNull()
  expect(screen.getAllByText('Demo Company')).toHaveLength(2)
})

test('a further page, a typed letter and an open choice redraw no row', async () => {
  await configure({ leaderboard: { grouping: { default: 'allUsers' } } })
  open(await startStore(ANN))
  await findPinned()
  const format = jest.spyOn(displayUtils, 'formatLeaderboardItem')
  const list = () => screen.UNSAFE_getByType(FlatList)
  const held = list().props.data as object[]

  fireEvent(list(), 'endReached')
  await waitFor(() => expect(list().props.data).toHaveLength(60), SLOWLY)
  await press('Filters')
  await press('This week')
  await press('Cancel')
  fireEvent.press(screen.getByRole('button', { name: 'Search for a member' }))
  fireEvent.changeText(screen.getByPlaceholderText('Search for a member'), 'a')
  const drawnFirst = held.slice(0, 10)
  expect(format.mock.calls.filter(([{ item }]) => drawnFirst.includes(item))).toEqual([])
})

test('a company that turns out to have lite features is ranked anew, without the others', async () => {
  const store = await startStore(GUS)
  open(store)
  await find('Demo Company')
  await act(() => store.dispatch(getUserRootGroup(getUserSubTeam(store.getState())!)))
  await waitFor(() => expect(screen.queryByText('Demo Company')).toBeNull(), SLOWLY)
  await findPinned()
  expect((await pages()).map(({ subgroup }) => subgroup)).toEqual(['false', 'true'])
})

test("a deleted member's row opens nothing", async () => {
  await configure({ leaderboard: { grouping: { default: 'allUsers' } } })
  const store = await startStore(ANN)
  const data = [false, true].map(isActive => ({ user: { _id: `${isActive}`, isActive } }))
  await services.arm(RANKINGS, { body: { data, meta: { count: 2, skip: 0 } } })
  const { navigation } = open(store)
  await press('Deleted member')
  expect(navigation.getCurrentRoute()?.name).toBe(ScreenNames.GENERAL_LEADERBOARD)
  await findPinned()
  fireEvent.press(screen.getAllByTestId('ranking-row')[1]!)
  expect(navigation.getCurrentRoute()?.params).toEqual({ userId: 'true' })
})

test('with the group restriction the count shows, and foreign groups stay closed', async () => {
  await configure({ context: { groupRestriction: true } })
  open(await startStore(ANN))
  await find(/^\d+ groups$/)
  await press('Alder Group')
  await press('Demo Company')
  await find('2 groups')
  expect(await pages()).toHaveLength(2)
})

test.each([
  ['a member without a group', EVE, undefined, 'Demo Company'],
  [
    'a team challenge without a team',
    ANN,
    { challengeId: idOf('d', 16), isTeamChallenge: true },
    'Les Gazelles',
  ],
])('for %s no own row is asked for', async (_case, member, params, name) => {
  open(await startStore(member), params, params && ChallengeRankingScreen)
  await find(name)
  expect(await ownRows()).toEqual([])
})

test.each([
  ['a configuration', { leaderboard: null }, GeneralLeaderboardScreen, /no ranking here/],
  ['a challenge', {}, ChallengeRankingScreen, /went wrong/],
])('without %s there is a way back and no request', async (_case, features, record, text) => {
  await configure(features)
  open(await startStore(ANN), undefined, record)
  await find(text)
  expect(screen.getByRole('button', { name: 'Back' })).toBeTruthy()
  expect(await pages()).toEqual([])
})
