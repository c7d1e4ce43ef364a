// Imported first, since these two files mock the modules that need a phone.
import { startStore } from '@/start/testing/sampleClub'
import { renderScreen } from '@/start/testing/renderScreen'
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import * as build from '@/config/build'
import { ScreenNames } from '@/config/routes'
import { screens, standardStack } from '@/platforms/shared/navigation'
import type { EditionContexts } from '@/shell/contexts'
import type { ScreenKey } from '@/shell/navigation'
import { NestedStack } from '@/shell/navigation/NestedStack'
import { getClientMetadata } from '@/state'
import { MixpanelService } from '@/tracking'
import { OnBoardingConnectAppsScreen } from './connectApps/OnBoardingConnectAppsScreen'
import { changeAtPaths } from './settingsForm/changeAtPaths'
import { OnBoardingTeamScreen } from './team/slideScreens'

jest.mock('@/device/VectorAnimation', () => ({ VectorAnimation: () => null }))

const [CLEO, WITHOUT_NAMES] = [3, 4]
const patience = { timeout: 15_000 }

const show = async (steps: ScreenKey[], contexts: EditionContexts = {}) => {
  const store = await startStore(CLEO)
  const stack = <NestedStack options={standardStack} screens={screens(...steps)} />
  return renderScreen(stack, { contexts, isNavigator: true, store })
}

const press = async (name: string) =>
  fireEvent.press(await screen.findByRole('button', { name }, patience))

afterEach(() => {
  jest.useRealTimers()
  jest.restoreAllMocks()
})

test('a slider as the last step ends the onboarding; a page needs no title', async () => {
  const pageSlider = [{ subtitle: 'corvid.onboarding.slider.page1.subtitle' }]
  const { store } = await show(['OnBoardingPageSliderScreen'], {
    OnboardingContext: { pageSlider },
  })
  expect(screen.getByText(/every activity counts/)).toBeTruthy()
  expect(screen.queryByRole('heading')).toBeNull()
  await press('Next')
  expect(getClientMetadata(store.getState())?.onboardedAtApp).toMatch(/Z$/)
})

test.each<[ScreenKey, EditionContexts]>([
  ['OnBoardingPageSliderScreen', {}],
  ['OnBoardingPageSliderScreen', { OnboardingContext: { pageSlider: [{}] } }],
  ['OnBoardingCustomNewslettersScreen', {}],
  ['JoinWithCodeScreen', {}],
])('%s gives way to the next step if it has no contents: %j', async (step, contexts) => {
  const { navigation } = await show([step, 'OnBoardingAndroidTrackerScreen'], contexts)
  await screen.findByRole('button', { name: 'SKIP' }, patience)
  expect(navigation.getRootState()?.routes).toHaveLength(1)
})

test('newsletters without a box write no settings', async () => {
  const { store } = await show(['OnBoardingCustomNewslettersScreen'], {
    OnboardingContext: {
      customEmailNotifications: { title: 'onboarding.custom-newsletters.title' },
    },
  })
  const dispatch = jest.spyOn(store, 'dispatch')
  await press('Accept')
  expect(getClientMetadata(store.getState())?.onboardedAtApp).toBeTruthy()
  expect(dispatch).toHaveBeenCalledTimes(1)
})

test('each step is tracked once, and a link to the settings is no dead end', async () => {
  const track = jest.spyOn(MixpanelService, 'track')
  const { navigation } = await show([
    'OnBoardingNewsletterScreen',
    'OnBoardingAndroidTrackerScreen',
    'OnBoardingConnectAppsScreen',
  ])
  await press('Accept')
  act(() => navigation.navigate(ScreenNames.ONBOARDING_ANDROID_TRACKER, { screen: 'settings' }))
  await press('SKIP')
  await press('Skip')
  const from = { 'entry point': 'onboarding' }
  expect(track.mock.calls).toEqual([
    ['Newsletter prompt shown', from],
    ['Newsletter prompt finished', { ...from, action: 'accept' }],
    ['Step tracker connection shown', { provider: 'android' }],
    ['Step tracker connection finished', { provider: 'android', action: 'skip' }],
    ['Application connection options shown', from],
    ['Application connection finished', { ...from, action: 'skip' }],
  ])
})

describe('a pairing that has worked', () => {
  const pair = async () => {
    const { navigation } = renderScreen(OnBoardingConnectAppsScreen, {
      store: await startStore(CLEO),
    })
    await press('Tracker One')
    await waitFor(
      () => expect(navigation.getCurrentRoute()?.name).toBe(ScreenNames.WEBVIEW),
      patience,
    )
    const { onNavigationChange } = navigation.getCurrentRoute()?.params as {
      onNavigationChange: (page: object) => void
    }
    jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate'] })
    onNavigationChange({ url: 'https://demo.example/?info=appConnectionSuccess' })
    const { routeNames } = navigation.getRootState()!
    return {
      closePage: () => act(() => navigation.goBack()),
      next: routeNames[1],
      getRoutes: () => navigation.getRootState()!.routes.map(({ name }) => name),
    }
  }
  const wait = async () => {
    // The first second ends the wait for redirects, and the second one runs the timers that follow
    // it.
    for (const time of [1000, 1000]) await act(async () => void jest.advanceTimersByTime(time))
  }

  test('leads on only when the step is in front again', async () => {
    const { closePage, getRoutes, next } = await pair()
    await wait()
    expect(getRoutes()).toEqual([ScreenNames.ONBOARDING_CONNECT_APPS, ScreenNames.WEBVIEW])
    closePage()
    await wait()
    expect(getRoutes()).toEqual([next])
  })

  test('leads on once with a skip right after it', async () => {
    const { closePage, getRoutes, next } = await pair()
    closePage()
    fireEvent.press(screen.getByRole('button', { name: 'Skip' }))
    await wait()
    expect(getRoutes()).toEqual([next])
  })
})

test('team slides without a context keep their way on', async () => {
  const { navigation } = await show(['OnBoardingTeamScreen', 'OnBoardingTeamMembersScreen'])
  expect(screen.getAllByText(/\w/)).toHaveLength(1)
  await press('NEXT')
  expect(navigation.getCurrentRoute()?.name).toBe(ScreenNames.ONBOARDING_TEAM_MEMBERS)
})

test('a build with the signing key offers the e-licence, also to a member without names', async () => {
  jest
    .spyOn(build, 'getELicenceConfig')
    .mockReturnValue({ accessKey: 'open', secretKey: 'secret', serveur: 'https://licence.example' })
  const store = await startStore(WITHOUT_NAMES)
  const { navigation } = renderScreen(OnBoardingTeamScreen, { edition: 'lottel', store })
  await press('GET AN E-LICENCE')
  expect(navigation.getCurrentRoute()?.params).toEqual({
    path: expect.stringContaining('?nom=&prenom=&mail=alone%40demo.example&'),
    connect: false,
    absolute: true,
  })
})

test('a dotted path keeps what is stored beside it', () => {
  const stored = { work: { desk: 4, site: { floor: 2 } }, license: '1' }
  expect(
    changeAtPaths(stored, [
      ['work.entity', 'Office'],
      ['work.site.country', 'FR'],
      [undefined, 'lost'],
    ]),
  ).toEqual({ work: { desk: 4, entity: 'Office', site: { floor: 2, country: 'FR' } } })
})
