import type { User } from '@/engine/utils/records'
import {
  filterNavigatorScreensFromUser,
  getActiveScreen,
  getNextScreenFromState,
  getPreviousScreenFromState,
  isTabBarVisible,
  onGoBack,
} from '.'

const nodes = [
  { type: 'StackNavigator', name: 'LOGIN' },
  { type: 'StackNavigator', name: 'ONBOARDING' },
  { type: 'TabNavigator', name: 'MAIN' },
  { type: 'StackNavigator', name: 'ONBOARDING_TEAM' },
  { type: 'StackScreen', name: 'ProfileScreen' },
] as const

const onboarded = { client: { information: { metadata: { onboardedAtApp: '2024-03-01' } } } }
const groups = [{ group: { _id: 'g1' } }]

test.each<[string, object | undefined, boolean | undefined, string[]]>([
  ['nobody', undefined, true, ['LOGIN']],
  ['a new member', { _id: 'a', groups }, false, ['ONBOARDING', 'ProfileScreen']],
  [
    'an onboarded member',
    { _id: 'a', ...onboarded },
    undefined,
    ['MAIN', 'ONBOARDING_TEAM', 'ProfileScreen'],
  ],
  [
    'one without the group that the client wants',
    { _id: 'a', ...onboarded, groups: [] },
    true,
    ['ONBOARDING', 'ProfileScreen'],
  ],
  [
    'one in a group',
    { _id: 'a', ...onboarded, groups },
    true,
    ['MAIN', 'ONBOARDING_TEAM', 'ProfileScreen'],
  ],
])('%s sees the right part of the tree', (_, user, hasRestriction, names) => {
  const shown = filterNavigatorScreensFromUser(nodes, user as Partial<User>, hasRestriction)
  expect(shown.map(({ name }) => name)).toEqual(names)
})

test('flows pass their screens as declared, not as visited', () => {
  const state = { routeNames: ['one', 'two', 'three'] }
  expect(getNextScreenFromState(state, 'one')).toBe('two')
  expect(getNextScreenFromState(state, 'three')).toBeUndefined()
  expect(getNextScreenFromState(state, 'unknown')).toBe('one')
  expect(getPreviousScreenFromState(state, 'three')).toBe('two')
  expect(getPreviousScreenFromState(state, 'one')).toBeUndefined()
  expect(getPreviousScreenFromState(state, 'unknown')).toBeUndefined()
  expect(getNextScreenFromState({}, 'one')).toBeUndefined()
})

test('the active screen is the innermost one that is shown', () => {
  const tabs = { index: 1, routes: [{ name: 'a' }, { name: 'b', params: { id: 1 } }] }
  expect(getActiveScreen({ index: 0, routes: [{ name: 'app', state: tabs }] })).toEqual(
    tabs.routes[1],
  )
  expect(getActiveScreen({ index: 0, routes: [{ name: 'app' }] })).toEqual({ name: 'app' })
})

test.each([
  ['what the tab has not opened yet', { name: 'tabMoreScreen' }, true],
  ['the first list', { state: { index: 0, routes: [{ name: 'challengesListScreen' }] } }, true],
  [
    'a page over the list',
    {
      state: { index: 1, routes: [{ name: 'challengesListScreen' }, { name: 'challengeDetails' }] },
    },
    false,
  ],
  ['a page that a link is opening', { params: { screen: 'articlesDetailsScreen' } }, false],
])('whether the tab bar shows under %s', (_, route, isVisible) => {
  expect(isTabBarVisible(route as never)).toBe(isVisible)
})

test.each([
  ['the first screen of its stack', 'list', true, 'replace list'],
  ['itself the first screen', 'details', true, 'back'],
  ['over other screens', undefined, true, 'back'],
  ['alone', undefined, false, 'replace app'],
])('back from a screen that is %s', (_, firstScreen, canGoBack, outcome) => {
  const done: string[] = []
  const navigation = {
    canGoBack: () => canGoBack,
    goBack: () => void done.push('back'),
    replace: (name: string) => void done.push(`replace ${name}`),
  }
  onGoBack({ name: 'details' }, navigation, firstScreen)
  expect(done).toEqual([outcome])
})
