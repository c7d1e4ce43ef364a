import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { ScreenNames } from '@/config/routes'
import * as outside from '@/device/openOutside'
import * as phoneSettings from '@/device/phoneSettings'
import { badgesSelectors } from '@/engine/store'
import * as activityTexts from '@/engine/utils/activity'
import type { EditionContexts } from '@/shell/contexts'
import { renderScreen } from '@/start/testing/renderScreen'
import { idOf, services, startStore } from '@/start/testing/sampleClub'
import { getMoreUserFeed, getStats, refreshDashboard, showSnackBar } from '@/state'
import { MixpanelService } from '@/tracking'
import { DashboardFeedScreen } from './DashboardFeedScreen'
import { DashboardLinkActions } from './links/DashboardLinkActions'

const [ANN, IDLE] = [1, 72]
const home = { name: ScreenNames.TAB_DASHBOARD, component: DashboardFeedScreen }
const patiently = { timeout: 20_000 }

const countRequests = async (path: string) =>
  (await services.requests()).filter(each => each.path.includes(path)).length

const watchEvents = () => {
  const track = jest.spyOn(MixpanelService, 'track').mockImplementation(() => undefined as never)
  return (event: RegExp) =>
    track.mock.calls.filter(([name]) => event.test(name)).map(([, properties]) => properties)
}

afterEach(() => jest.restoreAllMocks())

test('a further page, a message and the figures redraw no row', async () => {
  const describeActivity = jest.fn(({ activity }: { activity: object }) =>
    String(activity && 'described'),
  )
  jest.spyOn(activityTexts, 'getActivityDescription').mockReturnValue(describeActivity)
  const { store } = renderScreen(home, { store: await startStore(ANN) })
  // The first page is loaded again after the activities have been pulled from the trackers.
  await waitFor(async () => {
    expect(await countRequests('/feed/users/')).toBe(2)
    expect(store.getState().feed.loading).toBe(false)
  }, patiently)
  await screen.findAllByText('described')
  const drawn = new Set(describeActivity.mock.calls.map(([{ activity }]) => activity))
  const held = store.getState().feed
  const rows = held.byDates.flatMap(({ data }) => data).filter(({ payload }) => drawn.has(payload))
  expect(rows.length).toBeGreaterThan(0)
  describeActivity.mockClear()

  await act(async () => {
    store.dispatch(showSnackBar({ title: 'Hello' }))
    await Promise.all([store.dispatch(getMoreUserFeed(held.meta.next)), store.dispatch(getStats())])
  })
  expect(describeActivity.mock.calls.filter(([{ activity }]) => drawn.has(activity))).toEqual([])
})

test('the figures follow their list, and the badges a failure and a refresh', async () => {
  const contexts: EditionContexts = {
    DashboardContext: { statsItems: ['Coins', 'Weather', 'Challenges', 'Steps'] },
  }
  const store = await startStore(ANN)
  await services.arm(`/core/v3/users/${store.getState().users.connected._id}/challenges/badges`, {
    status: 500,
  })
  const { navigation } = renderScreen(home, { contexts, store })
  const figures = await screen.findByTestId('figures', {}, patiently)
  await waitFor(
    () => expect(figures).toHaveTextContent(/^[\d,]+Coins-Challenges[\d,]+Steps$/),
    patiently,
  )
  act(() => navigation.navigate(ScreenNames.BADGES))
  act(() => navigation.goBack())
  await waitFor(() => expect(figures).toHaveTextContent(/Coins\d+Challenges/), patiently)

  const before = badgesSelectors.userAllBadgesTotalCountSelector(store.getState()) as number
  await services.post('/dev/finish', { user: idOf('a', ANN), challenge: idOf('d', 2) })
  await act(() => store.dispatch(refreshDashboard()))
  await waitFor(
    () => expect(figures).toHaveTextContent(`Coins${before + 1}Challenges`, { exact: false }),
    patiently,
  )
})

test('challenges that have failed come with their retry', async () => {
  const store = await startStore(ANN)
  const { _id } = store.getState().users.connected
  await services.arm(`/core/v3/users/${_id}/challenges/registered`, { status: 500 })
  renderScreen(home, { store })
  fireEvent.press(await screen.findByText('Try again', {}, patiently))
  await screen.findByText(/^My challenges/, {}, patiently)
})

const openPairing = async () => {
  const { navigation } = renderScreen(home, { store: await startStore(IDLE) })
  await waitFor(() => {
    fireEvent.press(screen.getByText('Tracker One'))
  }, patiently)
  await waitFor(() => expect(navigation.getCurrentRoute()?.name).toBe(ScreenNames.WEBVIEW))
  const { onNavigationChange, path } = navigation.getCurrentRoute()?.params as {
    onNavigationChange: (page: object) => void
    path: string
  }
  return { navigation, onNavigationChange, path }
}

test('of a pairing only the first address with a marker counts', async () => {
  const finished = jest.spyOn(MixpanelService, 'trackDebounce').mockImplementation(() => {})
  const { onNavigationChange, path } = await openPairing()
  await act(async () => {
    for (const url of [path, '/?info=appConnectionError', '/?info=appConnectionSuccess'])
      onNavigationChange({ url })
  })
  expect(finished.mock.calls).toEqual([
    [
      'Application connection finished',
      { 'entry point': 'dashboard', action: 'fail', provider: 'trackerone' },
      800,
    ],
  ])
})

test('a member who goes on after a pairing stays there once the trackers have loaded', async () => {
  jest.spyOn(MixpanelService, 'trackDebounce').mockImplementation(() => {})
  const { navigation, onNavigationChange } = await openPairing()
  await services.forgetRequests()
  onNavigationChange({ url: '/?info=appConnectionSuccess' })
  act(() => navigation.navigate(ScreenNames.CHALLENGE_DETAILS))
  // The home tab refreshes after the trackers have loaded.
  await waitFor(async () => expect(await countRequests('/feed/users/')).toBeGreaterThan(0))
  expect(navigation.getCurrentRoute()?.name).toBe(ScreenNames.CHALLENGE_DETAILS)
})

describe('a link', () => {
  test('acts once for each value', async () => {
    const eventsOf = watchEvents()
    const storePage = jest.spyOn(outside, 'openOutside').mockImplementation(() => {})
    const settings = jest.spyOn(phoneSettings, 'openAppSettings').mockImplementation(() => {})
    const link = () => (
      <DashboardLinkActions
        hasPositiveRating="true"
        openSettings="true"
        subscribeNewsletter="true"
      />
    )
    const { redraw, store } = renderScreen(link(), { store: await startStore(IDLE) })
    await waitFor(
      () => expect(store.getState().users.connected.client?.settings?.newsletter).toBe(true),
      patiently,
    )
    redraw(link())
    redraw(<DashboardLinkActions openSettings="false" subscribeNewsletter="false" />)
    expect(eventsOf(/In-App/)).toEqual(
      ['like', 'opt-in', 'notification'].map(actionName => ({ actionName })),
    )
    expect(storePage).toHaveBeenCalledTimes(1)
    expect(settings).toHaveBeenCalledTimes(1)
  })

  test('tells of a newsletter setting that was not saved', async () => {
    const store = await startStore(IDLE)
    // Refuses many requests, since updates from the sign-in may still be running and would use up a
    // single refusal.
    await services.arm('/', { method: 'PUT', status: 500, times: 99 })
    renderScreen(<DashboardLinkActions subscribeNewsletter="true" />, { store })
    const message = () => store.getState().snackbarReducer
    await waitFor(
      () => expect(JSON.stringify(message())).toContain('Something went wrong'),
      patiently,
    )
  })
})
