import type { NavigationState, PartialState } from '@react-navigation/native'
import { act } from '@testing-library/react-native'
import { ScreenNames, type ScreenName } from '@/config/routes'
import { AsyncStorageConstants } from '@/config/storageKeys'
import { storage } from '@/device/storage'
import type { User } from '@/engine/utils/records'
import { getEditionRecord } from '@/platforms'
import { renderScreen } from '@/start/testing/renderScreen'
import { setNavigator, useOpenScreen } from '.'
import { navigateWithDeeplink } from '../links'
import { RootNavigator } from './RootNavigator'

/** The function that `useOpenScreen` has returned to each screen. */
const mockOpeners: Record<string, (name: ScreenName, params?: object) => void> = {}

function mockScreen(name: string) {
  return function Screen() {
    mockOpeners[name] = useOpenScreen() as never
    return null
  }
}

// The real routes, with screens that render nothing.
jest.mock('../screenRegistry', () => {
  const { ScreenRegistry } = jest.requireActual('../screenRegistry')
  const emptied = Object.entries<string | { name: string }>(ScreenRegistry).map(([key, entry]) => {
    if (typeof entry === 'string') return [key, entry]
    if (key === 'DashboardFeedScreen') return [key, mockScreen('home')]
    return [key, { name: entry.name, component: mockScreen(entry.name) }]
  })
  return { ScreenRegistry: Object.fromEntries(emptied) }
})

const member = {
  _id: 'a1',
  client: { information: { metadata: { onboardedAtApp: '2024-03-01' } } },
} as Partial<User>

const start = async (edition: string) => {
  jest.spyOn(console, 'warn').mockImplementation()
  await storage.setItem(AsyncStorageConstants.COOKIES, '{"cookies":{}}')
  setNavigator(getEditionRecord(edition, 'Navigator')!)
  const { navigation, store } = renderScreen(<RootNavigator user={member} />, { isNavigator: true })
  await act(async () => {})
  return {
    navigation,
    store,
    open: async (from: string, name: ScreenName, params?: object) => {
      await act(async () => mockOpeners[from]!(name, params))
      return describeState(navigation.getRootState()!)
    },
  }
}

/** Returns all screens of each stack, and the active tab. */
const describeState = ({
  index,
  routes,
  type,
}: NavigationState | PartialState<NavigationState>): string =>
  (type === 'tab' ? [routes[index ?? 0]!] : routes)
    .map(({ name, state }) => (state ? `${name}(${describeState(state)})` : name))
    .join(' ')

const { CHALLENGE_DETAILS, CHALLENGE_RANKING, CHALLENGES_LIST, PROFILE } = ScreenNames
const inChallenges = (...routes: string[]) => `app(tabChallengesScreen(${routes.join(' ')}))`

test('a screen of a tab opens over its first screen, from wherever and however often', async () => {
  const { navigation, open } = await start('fennrow')
  const opened = inChallenges(CHALLENGES_LIST, CHALLENGE_DETAILS)
  expect(await open('home', CHALLENGE_DETAILS, { id: '1' })).toBe(opened)
  const { key } = navigation.getCurrentRoute()!
  expect(await open('home', CHALLENGE_DETAILS, { id: '1' })).toBe(opened)
  expect(navigation.getCurrentRoute()).toMatchObject({ key, params: { id: '1' } })

  const deeper = inChallenges(CHALLENGES_LIST, CHALLENGE_DETAILS, CHALLENGE_RANKING)
  expect(await open(CHALLENGE_DETAILS, CHALLENGE_RANKING)).toBe(deeper)
  expect(await open(CHALLENGE_RANKING, PROFILE)).toBe(`${deeper} ${PROFILE}`)
  expect(await open(PROFILE, CHALLENGE_DETAILS, { id: '2' })).toBe(opened)
  expect(navigation.getCurrentRoute()?.params).toEqual({ id: '2' })
  expect(await open('home', CHALLENGES_LIST)).toBe(inChallenges(CHALLENGES_LIST))
  expect(await open('home', ScreenNames.MORE_MENU)).toBe('app(tabMoreScreen(moreMenuScreen))')
})

test("a link to a tab's first screen leaves nothing over or beneath it", async () => {
  const { navigation, open } = await start('fennrow')
  const follow = async (link: string) => {
    await act(async () => void navigateWithDeeplink(`fennrow://app/${link}`, navigation))
    return describeState(navigation.getRootState()!)
  }
  const challenge = `tabChallengesScreen/${CHALLENGE_DETAILS}?id=1`
  const list = `tabChallengesScreen/${CHALLENGES_LIST}?sport=rowing`
  expect(await follow(challenge)).toBe(inChallenges(CHALLENGE_DETAILS))
  expect(await follow(list)).toBe(inChallenges(CHALLENGES_LIST))
  expect(navigation.getCurrentRoute()?.params).toEqual({ sport: 'rowing' })
  await follow(challenge)
  await open(CHALLENGE_DETAILS, PROFILE)
  expect(await follow(list)).toBe(inChallenges(CHALLENGES_LIST))
})

test('tabs and root stacks open by their route, with never a second set of tabs', async () => {
  const { open } = await start('fennrow')
  const home = 'app(tabDashboardScreen)'
  await open('home', PROFILE)
  expect(await open(PROFILE, ScreenNames.MAIN)).toBe(home)
  expect(await open('home', ScreenNames.ONBOARDING_TEAM)).toBe(
    `${home} onBoardingTeamStack(onBoardingSelectGroupScreen)`,
  )
  expect(await open(ScreenNames.ONBOARDING_SELECT_GROUP, ScreenNames.TAB_CHALLENGES)).toBe(
    inChallenges(CHALLENGES_LIST),
  )
})

test.each([
  ['the tree lacks', 'fennrow', ScreenNames.TEAM_FEED, false],
  ['a member may not see', 'fennrow', ScreenNames.LOGIN_SIGNUP, false],
  ['the lite tab lacks', 'marvo', ScreenNames.TEAM_FEED, true],
])('what %s does nothing', async (_, edition, route, hasLiteFeatures) => {
  const { open, store } = await start(edition)
  const group = { _id: 'g1', settings: { hasLiteFeatures } }
  await act(async () => store.dispatch({ type: 'GET_USER_ROOT_GROUP_SUCCESS', group }))
  expect(await open('home', route)).toBe('app(tabDashboardScreen)')
})
