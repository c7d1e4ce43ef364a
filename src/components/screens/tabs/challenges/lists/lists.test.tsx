import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { FlatList } from 'react-native'
import { ScreenNames } from '@/config/routes'
import { challengeActions, challengesActions } from '@/engine/store'
import { changeLanguage } from '@/i18n'
import { renderScreen } from '@/start/testing/renderScreen'
import { idOf, services, startStore } from '@/start/testing/sampleClub'
import type { QelStore } from '@/state'
import { ChallengesListScreen } from './ChallengesListScreen'
import {
  ChallengesListRegisteredActiveScreen,
  ChallengesListRegisteredFinishedScreen,
} from './furtherLists'

const LIST = '/core/v3/challenges/list'
const ANN = 1
const EVE = 5
const IVO = 9
const patiently = { timeout: 20_000 }
const until = (check: () => unknown) => waitFor(() => expect(check()).toBeTruthy(), patiently)
const listsOf = (store: QelStore) => store.getState().challenges
const isSettled = (store: QelStore) => Object.values(listsOf(store)).every(list => !list.isLoading)
const reachEnd = () => fireEvent(screen.UNSAFE_getByType(FlatList), 'endReached')
const skipsOf = async (path: string) =>
  (await services.get<{ path: string; query: { skip: string; status: string } }[]>('/dev/requests'))
    .filter(request => request.path.endsWith(path) && request.query.status === 'active')
    .map(({ query }) => Number(query.skip))

interface Load {
  status: string
}

const openTab = async (member: number) => {
  const view = renderScreen(ChallengesListScreen, { store: await startStore(member) })
  await until(() => isSettled(view.store))
  return view
}

test('a further page that has failed leaves the rows, and can be asked for again', async () => {
  const store = await startStore(IVO)
  renderScreen(ChallengesListRegisteredActiveScreen, { store })
  const held = () => listsOf(store).registeredCurrentChallenges.data
  await until(held)

  await services.arm(`/core/v3/users/${idOf('a', IVO)}/challenges`, { status: 400, delay: 100 })
  reachEnd()
  reachEnd()
  const retry = await screen.findByRole('button', { name: 'Try again' }, patiently)
  expect(held()).toHaveLength(20)
  fireEvent.press(retry)
  await until(() => held()!.length > 20)
  expect(await skipsOf('/registered')).toEqual([0, 20, 20])
})

test('a refresh drops the further page that is on its way', async () => {
  const { store } = await openTab(ANN)
  const firstPage = listsOf(store).activeChallenges.data
  await services.arm(LIST, { delay: 100 })
  reachEnd()
  expect(listsOf(store).activeChallenges.isLoading).toBe(true)
  act(() => void store.dispatch(challengesActions.resetAllChallenges()))
  await until(() => listsOf(store).activeChallenges.data && isSettled(store))
  expect(listsOf(store).activeChallenges).toMatchObject({ data: firstPage, meta: { skip: 0 } })
})

test('a new language reloads each list once, and leaves the open challenge alone', async () => {
  const { navigation, store } = await openTab(ANN)
  act(() => navigation.navigate(ScreenNames.CHALLENGE_DETAILS))
  act(() => void store.dispatch(challengeActions.loadChallengeSuccess({ data: { _id: 'held' } })))
  const countLoads = async () =>
    (await services.requests()).flatMap(({ path, query }) =>
      /challenges\/(list|registered)$/.test(path) ? `${path} ${(query as Load).status}` : [],
    )
  const before = await countLoads()
  await services.forgetRequests()
  await act(() => store.dispatch(changeLanguage({ language: 'fr' })))
  await until(() => listsOf(store).registeredCurrentChallenges.data && isSettled(store))
  const [first] = listsOf(store).registeredCurrentChallenges.data!
  expect(first!.display!.title).toBe(first!.display!.fr!.title)
  expect((await countLoads()).sort()).toEqual(before.sort())
  expect(store.getState().challenge.details.data).toEqual({ _id: 'held' })
})

test('a return to the tab asks once more for what has failed, and clears the held challenge', async () => {
  await services.arm(LIST, { status: 400, times: 3 })
  const { navigation, store } = await openTab(ANN)
  expect(screen.getAllByRole('button', { name: 'Try again' })).toHaveLength(1)
  expect(await skipsOf(LIST)).toEqual([0])

  act(() => navigation.navigate(ScreenNames.CHALLENGE_DETAILS))
  act(() => void store.dispatch(challengeActions.loadChallengeSuccess({ data: { _id: 'held' } })))
  expect(store.getState().challenge.details.data).not.toBeNull()
  act(() => navigation.goBack())
  await screen.findByText('Open to join', {}, patiently)
  expect(await skipsOf(LIST)).toEqual([0, 0])
  expect(await skipsOf('/registered')).toEqual([0])
  expect(store.getState().challenge.details.data).toBeNull()
})

test.each([
  [ANN, 'You have joined every open challenge!'],
  [EVE, 'No challenge is open right now. Come back soon!'],
])('without an open challenge member %i reads "%s"', async (member, text) => {
  await services.arm(LIST, { body: { data: [], meta: { count: 0, hasNext: false } }, times: 3 })
  await openTab(member)
  expect(screen.getByText(text)).toBeTruthy()
  expect(screen.queryByLabelText('Loading')).toBeNull()
})

test('a further list that is empty shows no placeholders', async () => {
  const store = await startStore(EVE)
  renderScreen(ChallengesListRegisteredFinishedScreen, { store })
  expect(screen.getByLabelText('Loading')).toBeTruthy()
  await until(() => listsOf(store).registeredFinishedChallenges.data)
  expect(screen.queryByLabelText('Loading')).toBeNull()
})

test('nobody signed in: nothing is asked for and no first visit is noted', async () => {
  const store = await startStore()
  const before = store.getState()
  renderScreen(ChallengesListScreen, { store })
  expect(store.getState()).toBe(before)
})
