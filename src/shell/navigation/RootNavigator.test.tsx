import { act, screen } from '@testing-library/react-native'
import { useEffect } from 'react'
import { Text } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { AsyncStorageConstants } from '@/config/storageKeys'
import { storage } from '@/device/storage'
import type { User } from '@/engine/utils/records'
import { renderScreen } from '@/start/testing/renderScreen'
import { setShouldSeeCookies } from '@/state'
import { buildComponentTheme, getTheme, useTheme } from '@/theme'
import { RootNavigator } from './RootNavigator'
import { setNavigator, type EditionNavigator } from './tree'

/** The mounts and renders of the screens, such as "hub mounts" and "hub draws". */
const mockEvents: string[] = []
/** The bottom safe area inset that each screen gets. */
const mockLowerEdges: Record<string, number> = {}

function mockScreen(name: string) {
  const Screen = () => {
    const { white } = useTheme().colors
    mockLowerEdges[name] = useSafeAreaInsets().bottom
    mockEvents.push(`${name} draws`)
    useEffect(() => void mockEvents.push(`${name} mounts`), [])
    return <Text style={{ backgroundColor: white }}>{name}</Text>
  }
  return Screen
}

jest.mock('../screenRegistry', () => {
  const record = (name: string) => ({ name, component: mockScreen(name) })
  return {
    ScreenRegistry: {
      LOGIN: 'loginStack',
      MAIN: 'app',
      TAB_DASHBOARD: 'tabDashboardScreen',
      TAB_TEAM: 'tabTeamScreen',
      LoginScreen: record('login'),
      TeamHubScreen: record('hub'),
      TeamFeedScreen: record('feed'),
      CommentListScreen: record('comments'),
      GeneralLeaderboardScreen: record('ranking'),
      CookiesPrivacyScreen: record('consent'),
      DashboardFeedScreen: mockScreen('dashboard'),
    },
  }
})

const stack = (...names: string[]) => ({
  navigatorOptions: { screenOptions: { headerShown: false, animation: 'none' } },
  screens: [false, ...names.map(name => ({ type: 'StackScreen', name }))],
})

const tree = {
  screens: [
    { type: 'StackNavigator', name: 'LOGIN', navigator: stack('LoginScreen') },
    {
      type: 'TabNavigator',
      name: 'MAIN',
      navigator: {
        navigatorOptions: {
          initialRootName: 'TAB_DASHBOARD',
          screenOptions: { tabBarActiveTintColor: 'primary', tabBarInactiveTintColor: 'disabled' },
        },
        screens: [
          {
            type: 'TabScreen',
            name: 'TAB_TEAM',
            label: 'teams.title',
            icon: { type: 'Friends' },
            component: {
              navigator: stack('TeamHubScreen', 'TeamFeedScreen', 'CommentListScreen'),
            },
            lite: { label: 'ranking.title', screens: stack('GeneralLeaderboardScreen').screens },
          },
          {
            type: 'TabScreen',
            name: 'TAB_DASHBOARD',
            label: 'dashboard.title',
            icon: { type: 'NoSuchIcon' },
            component: { name: 'DashboardFeedScreen' },
          },
        ],
      },
    },
    { type: 'StackNavigator', name: 'TAB_TEAM', navigator: stack('NoSuchScreen') },
  ],
} as unknown as EditionNavigator

const member = {
  _id: 'a1',
  client: { information: { metadata: { onboardedAtApp: '2024-03-01' } } },
} as Partial<User>

const start = async (user: Partial<User>) => {
  setNavigator(tree)
  mockEvents.length = 0
  await storage.setItem(AsyncStorageConstants.COOKIES, '{"cookies":{}}')
  const { navigation, redraw, store } = renderScreen(<RootNavigator user={user} />, {
    isNavigator: true,
  })
  await settled(() => {})
  return {
    dispatch: (...actions: unknown[]) =>
      settled(() => actions.forEach(action => store.dispatch(action as never))),
    open: (name: string) => settled(() => navigation.navigate(name)),
    redraw: (shown: Partial<User>, isDark?: boolean) =>
      settled(() => redraw(<RootNavigator user={shown} />, isDark)),
    route: () => navigation.getCurrentRoute()?.name,
  }
}

/**
 * Makes a change and waits for what follows it, such as the consent check or the end of a
 * transition.
 */
const settled = (change: () => void) =>
  act(async () => {
    change()
    await new Promise(resolve => setTimeout(resolve, 50))
  })

test('what a tree names in vain is left out, with one warning each', async () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation(() => {})
  expect((await start(member)).route()).toBe('tabDashboardScreen')
  await start(member)
  const told = warn.mock.calls.flat().filter(text => /navigation has no/.test(String(text)))
  expect(told.sort()).toEqual([
    'The navigation has no "NoSuchIcon"',
    'The navigation has no "NoSuchScreen"',
  ])
  warn.mockRestore()
})

test('a new theme, member record or company leaves open screens where they are', async () => {
  const { dispatch, open, redraw, route } = await start(member)
  expect(route()).toBe('tabDashboardScreen')
  await open('tabTeamScreen')
  await open('feed')
  await open('comments')
  const mounts = mockEvents.filter(event => event.endsWith('mounts'))
  expect(mounts).toEqual(['dashboard mounts', 'hub mounts', 'feed mounts', 'comments mounts'])
  // The dashboard has no bottom inset, since the tab bar below it already includes that.
  expect(mockLowerEdges).toMatchObject({ dashboard: 0, comments: 34 })

  await redraw({ ...member, name: 'Ann' }, true)
  expect(route()).toBe('comments')
  expect(mockEvents.filter(event => event.endsWith('mounts'))).toEqual(mounts)
  const { white } = buildComponentTheme(getTheme(), true).colors
  for (const name of ['dashboard', 'hub', 'feed', 'comments']) {
    const text = screen.getByText(name, { includeHiddenElements: true })
    expect(text).toHaveStyle({ backgroundColor: white })
  }

  mockEvents.length = 0
  const type = 'GET_COINS_ACTIVITIES_STATS_SUCCESS'
  await dispatch(...Array.from({ length: 100 }, (_, coinsSum) => ({ type, data: { coinsSum } })))
  expect(mockEvents).toEqual([])

  const group = { _id: 'g1', settings: { hasLiteFeatures: true } }
  await dispatch({ type: 'GET_USER_ROOT_GROUP_SUCCESS', group })
  expect(route()).toBe('ranking')
  expect(mockEvents).not.toContain('dashboard mounts')
})

test('the consent comes before everything, and a sign-out leaves the way in', async () => {
  const { dispatch, redraw, route } = await start(member)
  await dispatch(setShouldSeeCookies(true))
  expect(route()).toBe('consent')
  await dispatch(setShouldSeeCookies(false))
  expect(route()).toBe('tabDashboardScreen')
  await redraw({})
  expect(route()).toBe('login')
})
