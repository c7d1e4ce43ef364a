import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { useState } from 'react'
import { useSelector } from 'react-redux'
import { idOf, services, startStore } from '@/start/testing/sampleClub'
import { renderScreen } from '@/start/testing/renderScreen'
import { ChoiceList } from '@/device/ChoiceList'
import * as activityTexts from '@/engine/utils/activity'
import { AppContext } from '@/shell/contexts'
import {
  canCreateActivity,
  getFeed,
  getMoreUserFeed,
  refreshDashboard,
  refreshFeed,
  type QelStore,
} from '@/state'
import { deleteActivity } from '@/state/activities/deleteActivity'
import { getOwnChallenge, loadChallengeAndParticipation } from '@/state/challenge/openChallenge'
import { MixpanelService } from '@/tracking'
import type { FeedSection } from '@/utils/feed'
import { ActivityDetailsModal } from './ActivityDetailsModal'
import type { ActivityItem } from './ActivityListItem'
import { ActivitySectionList } from './ActivitySectionList'
import { CreateActivityModal } from './CreateActivityModal'
import { useActivityDetails } from './useActivityDetails'

jest.mock('@/device/VectorAnimation', () => ({ VectorAnimation: () => null }))
jest.mock('@/engine/utils/activity', () => {
  const real = jest.requireActual('@/engine/utils/activity')
  return { ...real, getActivityDescription: jest.fn(real.getActivityDescription) }
})

const PATIENT = { timeout: 20_000 }
const PUSH = '/apps/apps/vandrel/push'

let store: QelStore
const start = async (member: number) => (store = await startStore(member))
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }))
const shows = (text: string | RegExp) => screen.findByText(text, {}, PATIENT)
const requests = async (method: string, path: string) => {
  const log =
    await services.get<{ method: string; path: string; body: { activity: object } }[]>(
      '/dev/requests',
    )
  return log.filter(request => request.method === method && request.path.startsWith(path))
}
/** Resolves when the ranking has arrived that the home tab shows in marvo. */
const rankingIsLoaded = () =>
  waitFor(() => expect(store.getState().ranking.byUser.connected.rank).toBeTruthy(), PATIENT)
const holds = (fits: (payload: ActivityItem['payload']) => unknown) =>
  getFeed(store.getState()).some(({ data }) =>
    data.some(item => item.type === 'activity' && fits(item.payload)),
  )

describe('the list and the details', () => {
  const Activities = () => {
    const days = useSelector(getFeed).map(({ date, data }) => ({
      date,
      data: data.filter(({ type }) => type === 'activity'),
    }))
    const [opened, setOpened] = useState<ActivityItem>()
    return (
      <>
        <ActivitySectionList
          feed={days as FeedSection<'activity'>[]}
          onPress={item => setOpened(item)}
        />
        <ActivityDetailsModal
          {...useActivityDetails(opened)}
          isVisible
          onClose={() => setOpened(undefined)}
        />
      </>
    )
  }
  beforeEach(async () => {
    await start(1)
    await store.dispatch(refreshFeed({ shouldPullActivities: false }))
  })

  test('a further page draws no row again that was there', async () => {
    const described = jest.mocked(activityTexts.getActivityDescription)
    const drawn: object[] = []
    described.mockImplementation(
      () =>
        ({ activity }) =>
          String(drawn.push(activity)),
    )
    renderScreen(<Activities />, { store })
    expect(drawn).not.toHaveLength(0)
    await act(() => store.dispatch(getMoreUserFeed(store.getState().feed.meta.next)))
    expect(new Set(drawn).size).toBe(drawn.length)
    described.mockImplementation(
      jest.requireActual('@/engine/utils/activity').getActivityDescription,
    )
  })

  test.each([true, false])('the details follow the points switch: %s', hasPointsFeature => {
    renderScreen(
      <AppContext.Provider value={{ hasPointsFeature }}>
        <Activities />
      </AppContext.Provider>,
      { store },
    )
    fireEvent.press(screen.getByText('5 km - 28:30'))
    expect(screen.getByText(/^distance$/i)).toBeTruthy()
    expect(screen.queryAllByText(/^points$/i)).toHaveLength(hasPointsFeature ? 1 : 0)
  })

  test.each([
    [59, '0:00:59'],
    [90_061, '25:01:01'],
  ])('a race time of %i seconds reads %s', (rawDuration, text) => {
    const payload = { type: 'Running' }
    const data = [
      {
        date: '2020-01-01',
        type: 'activity' as const,
        payload,
        formatedPayload: { ...payload, rawDuration, steps: 0 },
      },
    ]
    renderScreen(<ActivitySectionList feed={[{ date: '2020-01-01', data }]} isRaceChallenge />, {
      store,
    })
    expect(screen.getByText(text)).toBeTruthy()
  })

  test('a refused activity tells why, and is deleted after a refusal and a lost answer', async () => {
    const path = `/apps/users/${idOf('a', 1)}/activities/`
    const day = getFeed(store.getState())
      .flatMap(({ data }) => data)
      .filter(item => item.type === 'activity' && item.payload.distance === 9000)
    const Opened = () => {
      const [item, setItem] = useState(day[0] as ActivityItem | undefined)
      return (
        <ActivityDetailsModal
          {...useActivityDetails(item)}
          isVisible
          onClose={() => setItem(undefined)}
        />
      )
    }
    renderScreen(<Opened />, { edition: 'marvo', store })
    await shows('This was too fast for this sport.')
    press('Delete activity')

    for (const fault of [{ status: 500 }, { lost: true }]) {
      await services.arm(path, { method: 'DELETE', ...fault })
      press('Delete')
      expect(screen.getByRole('button', { name: 'Cancel' })).toBeDisabled()
      await waitFor(
        () => expect(screen.getByRole('button', { name: 'Cancel' })).toBeEnabled(),
        PATIENT,
      )
      expect(store.getState().snackbarReducer.title).toMatch(/could not be deleted/)
    }
    press('Delete')
    await waitFor(() => expect(holds(({ distance }) => distance === 9000)).toBe(false), PATIENT)
    await rankingIsLoaded()
    expect(screen.queryByText('Delete this activity?')).toBeNull()
    expect(store.getState().snackbarReducer).toMatchObject({
      title: 'The activity has been deleted.',
      withTabBar: true,
    })
  })
})

describe('a deletion', () => {
  const PATH = `/apps/users/${idOf('a', 1)}/activities/`
  const challengeId = idOf('d', 2)
  const CHALLENGE = `/core/v3/challenges/${challengeId}`
  const isBusy = () => store.getState().activitiesQelApp.deleteActivityLoading
  const wait = setTimeout
  /**
   * Makes timers of this length fire at once. A Jest spy would not do: `waitFor` takes a mocked
   * `setTimeout` for fake timers.
   */
  const hurry = (length: number) => {
    const hurried = (run: () => void, time?: number) => wait(run, time === length ? 0 : time)
    globalThis.setTimeout = hurried as typeof setTimeout
  }
  beforeEach(() => start(1))
  afterEach(() => void (globalThis.setTimeout = wait))

  test('that is never answered fails after 30 seconds', async () => {
    await services.arm(PATH, { method: 'DELETE', delay: 'forever' })
    hurry(30_000)
    await store.dispatch(deleteActivity({ activityId: 'any', refreshHome: () => {} }))
    expect(isBusy()).toBe(false)
    expect(store.getState().snackbarReducer).toMatchObject({ isVisible: true, type: 'error' })
  })

  test.each([
    ['its challenge', challengeId, 1],
    ['no challenge that another has replaced', idOf('d', 10), 0],
  ])('reloads %s', async (_, heldId, loads) => {
    store.dispatch(loadChallengeAndParticipation(heldId))
    await waitFor(() => expect(getOwnChallenge(store.getState(), heldId)).toBeTruthy(), PATIENT)
    await services.forgetRequests()
    await services.arm(PATH, { method: 'DELETE', body: {} })
    hurry(5000)
    const refreshHome = () => store.dispatch(refreshDashboard())
    await store.dispatch(deleteActivity({ activityId: 'any', challengeId, refreshHome }))
    await waitFor(() => expect(store.getState().users.stats.points).toBeDefined(), PATIENT)
    expect(
      (await requests('GET', CHALLENGE)).filter(({ path }) => path === CHALLENGE),
    ).toHaveLength(loads)
    expect(store.getState().snackbarReducer.withTabBar).toBe(false)
  })
})

describe('adding by hand', () => {
  const picker = (name: string) =>
    screen.UNSAFE_getAllByType(ChoiceList).find(({ props }) => props['aria-label'] === name)!.props
  const pick = (name: string, label: string) => {
    const { choices, onChange } = picker(name)
    act(() => onChange(choices.find((choice: { label: string }) => choice.label === label).value))
  }
  const open = () => act(() => store.dispatch(canCreateActivity()))
  const closes = () =>
    waitFor(() => expect(store.getState().forms.createActivity?.open).toBe(false), PATIENT)
  const show = async (member: number) => {
    renderScreen(<CreateActivityModal />, { edition: 'marvo', store: await start(member) })
    await open()
  }
  const fillWorkout = () => {
    pick('Date', 'Today')
    pick('Sport', 'Workout')
    pick('Duration', '45 min')
  }

  test('a double press sends one activity, which then shows in the feed', async () => {
    await show(1)
    expect(picker('Date').choices).toHaveLength(1 + 31)
    pick('Duration', '30 min')
    pick('Sport', 'Swimming')
    expect(picker('Duration').value).toBe('')
    expect(screen.getByRole('button', { name: 'Add this activity' })).toBeDisabled()

    fillWorkout()
    press('Add this activity')
    press('Add this activity')
    press('Close')
    await shows('Activity added')
    await waitFor(() => expect(holds(({ duration }) => duration === 2700)).toBe(true), PATIENT)
    expect(await requests('POST', PUSH)).toHaveLength(1)
    await rankingIsLoaded()

    await closes()
    await open()
    await shows('Already entered today')
  })

  test('a failed check and a failed creation say so, and each opening starts clean', async () => {
    await services.arm(`/apps/users/${idOf('a', 1)}/activities/manual`, { status: 400 })
    await show(1)
    await shows('That did not work')
    await closes()

    await open()
    await shows('Add an activity')
    fillWorkout()
    await services.arm(PUSH, { lost: true })
    press('Add this activity')
    await shows('That did not work')
    // The server has stored the activity although its response was lost.
    await waitFor(() => expect(holds(({ duration }) => duration === 2700)).toBe(true), PATIENT)
    await closes()
    expect(store.getState().forms).toMatchObject({ error: false, createActivity: { data: {} } })
  })

  test('Femi confirms, and his miles and feet arrive as metres', async () => {
    const track = jest.spyOn(MixpanelService, 'track')
    await start(6)
    renderScreen(<CreateActivityModal />, { store })
    await open()
    await shows('Ajouter une activité')
    pick('Date', 'Hier')
    act(() => picker('Sport').onChange('Running'))
    pick('Distance', '5 mi')
    pick('Durée', '45 min')
    pick('Dénivelé', '0 ft')
    expect(screen.getByRole('button', { name: 'Ajouter cette activité' })).toBeEnabled()
    pick('Dénivelé', '100 ft')
    press('Ajouter cette activité')
    expect(await requests('POST', PUSH)).toEqual([])
    press('Oui, je confirme')
    await shows('Activité ajoutée')
    await waitFor(() => expect(store.getState().users.stats.points).toBeDefined(), PATIENT)

    const [sent] = await requests('POST', PUSH)
    expect(sent?.body.activity).toMatchObject({
      distance: expect.closeTo(8046.7, 0),
      climb: 30.479999,
      duration: 2700,
      isUserCreated: true,
    })
    expect(track.mock.calls.map(([event, properties]) => [event, properties?.confirmed])).toEqual([
      ['Manual activity requested', undefined],
      ['Manual activity confirmed', true],
    ])
  })
})
