import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { ScreenNames } from '@/config/routes'
import { getEditionRecord } from '@/platforms'
import { renderScreen } from '@/start/testing/renderScreen'
import { idOf, services, startStore } from '@/start/testing/sampleClub'
import { getUser } from '@/state'
import { joinGroup } from '@/state/groups/joining'
import { ArticlesListScreen } from './ArticlesListScreen'
import { ExplorerScreen } from './ExplorerScreen'

const contexts = {
  ...getEditionRecord('fennrow', 'Contexts')!,
  AppContext: { hasCollection: false },
}
const patient = { timeout: 30_000 }

test('the explorer opens the list once', async () => {
  const { navigation } = renderScreen(ExplorerScreen, { contexts, store: await startStore(1) })
  const shown = () => navigation.getCurrentRoute()?.name
  await waitFor(() => expect(shown()).toBe(ScreenNames.ARTICLES_LIST), patient)
  act(() => navigation.goBack())
  await screen.findByText('21 articles', {}, patient)
  await screen.findByText('Ten minutes that change your day', {}, patient)
  await screen.findByText('Your first 5 km, week by week', {}, patient)
  expect(shown()).toBe(ScreenNames.EXPLORER_HOME)
})

test('the list loads by itself, labels its cards and leaves the way out to the tab bar', async () => {
  const { navigation } = renderScreen(ArticlesListScreen, { contexts, store: await startStore(1) })
  expect(screen.queryByRole('button', { name: 'Back' })).toBeNull()
  fireEvent.press(await screen.findByText('Food', {}, patient))
  expect(navigation.getCurrentRoute()?.params).toMatchObject({
    slug: 'what-to-eat-before-a-morning-run',
  })
})

test('one retry fills both rows after their posts have failed', async () => {
  const store = await startStore(1)
  await services.arm('/blog/v2/posts', { status: 500, times: 2 })
  renderScreen(ExplorerScreen, { store })
  await waitFor(() => expect(screen.getAllByText('Try again')).toHaveLength(2), patient)
  fireEvent.press(screen.getAllByText('Try again')[0]!)
  await screen.findByText('Ten minutes that change your day', {}, patient)
  await screen.findByText('Your first 5 km, week by week', {}, patient)
})

test('a first group replaces the articles once, when they are in view again', async () => {
  const [eve, team] = [idOf('a', 5), idOf('b', 11)]
  const store = await startStore(5)
  const { navigation } = renderScreen(ExplorerScreen, { edition: 'marvo', store })
  const groups = async () =>
    (await services.requests()).flatMap(({ path, query }) =>
      path === '/content/collections' ? [(query as { groupId?: string }).groupId] : [],
    )
  await screen.findByText('21 articles', {}, patient)
  act(() => navigation.navigate(ScreenNames.PROFILE))
  await act(() => store.dispatch(joinGroup({ groupId: team })))
  expect(await groups()).toEqual([undefined])

  act(() => navigation.goBack())
  await waitFor(async () => expect(await groups()).toEqual([undefined, team]), patient)
  await act(() => store.dispatch(getUser(eve)))
  act(() => navigation.navigate(ScreenNames.PROFILE))
  act(() => navigation.goBack())
  expect(await groups()).toHaveLength(2)
})
