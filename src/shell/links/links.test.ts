import type { User } from '@/engine/utils/records'
import { fennrowNavigator } from '@/platforms/fennrow/navigator'
import { marvoNavigator } from '@/platforms/marvo/navigator'
import {
  convertLegacyScreenPath,
  createLinkDesk,
  getNavigatorScreenIdentifier,
  getScreenNameFromDeeplink,
  getStackNameFromScreen,
} from '.'
import { getNavigator, setNavigator } from '../navigation'

const ready = {
  _id: 'a1',
  client: { information: { metadata: { onboardedAtApp: '2024-03-01' } } },
  groups: [{}],
} as Partial<User>
const newcomer = { _id: 'a2' } as Partial<User>

beforeEach(() => setNavigator(fennrowNavigator))

const CHALLENGE = 'fennrow://app/tabChallengesScreen/challengeDetailsScreen?id=1'

test.each([
  [
    'a screen in a tab',
    'app/routing?screen=app/tabs/challenges/details&id=1',
    '/app/tabChallengesScreen/challengeDetailsScreen?id=1',
  ],
  [
    'encoded, and not the first of its pairs, which keep their encoding',
    'app/routing?a=%2F&screen=app%2Fprofile&b=2',
    '/profileScreen?a=%2F&b=2',
  ],
  ['the tabs themselves', 'app/routing?screen=app/MAIN', '/app'],
  ['the landing', 'app/routing?screen=login/SIGNUP', '/loginStack/loginSignupScreen'],
  ['a screen that the edition lacks', 'app/routing?screen=app/tabs/team/teamhub'],
  ['a row without a route', 'app/routing?screen=app/details'],
  ['an unknown path', 'app/routing?screen=app/tabs/more/notifications'],
  ['a link that only speaks of the marker', 'webviewScreen?path=app/routing&screen=app/profile'],
])('legacy links: %s', (_, link, converted = link) => {
  expect(convertLegacyScreenPath(`fennrow://${link}`)).toBe(`fennrow://${converted}`)
})

test('a legacy link leads to the place of its screen that the member sees', () => {
  setNavigator(marvoNavigator)
  const link = 'marvo://app/routing?screen=login/join/group/JOIN_ROOTGROUP'
  expect(convertLegacyScreenPath(link)).toBe('marvo:///loginStack/joinRootGroupScreen')
  expect(convertLegacyScreenPath(link, ready)).toBe('marvo:///joinRootGroupScreen')
})

test('the tree is searched by route', () => {
  setNavigator(marvoNavigator)
  const find = (route: string) => getStackNameFromScreen(getNavigator(), route)
  expect(find('challengeDetailsScreen')).toBe('TAB_CHALLENGES')
  expect(find('tabChallengesScreen')).toBe('MAIN')
  // `LoginScreen` is the first key with this route, though this edition's landing is another.
  expect(getNavigatorScreenIdentifier('loginSignupScreen')).toBe('LoginScreen')
  expect(find('loginSignupScreen')).toBe('LOGIN')
  // This screen is at the root and in the login stack. The root has no name.
  expect(find('joinRootGroupScreen')).toBeUndefined()
  expect(find('unknownScreen')).toBeUndefined()
})

test('the screen of a link ends its path, whatever stands in the query', () => {
  expect(getScreenNameFromDeeplink('fennrow://app/webviewScreen/?path=a/b?c')).toBe('webviewScreen')
  expect(getScreenNameFromDeeplink('fennrow://?id=1')).toBe('')
})

/** A link desk whose mocked navigation records what is opened. */
const startDesk = () => {
  const visitor = { user: {} as Partial<User>, isConsentDue: false as boolean | null }
  const at = { isStanding: true, isLoginPending: false }
  const opened: unknown[] = []
  const signIns: unknown[] = []
  const desk = createLinkDesk({
    getVisitor: () => visitor,
    navigation: {
      isReady: () => at.isStanding,
      getRootState: () => ({
        key: 'root',
        routes: [],
        routeNames: visitor.user._id === ready._id ? ['app', 'profileScreen'] : ['loginStack'],
      }),
      dispatch: (action: object) => opened.push(action),
    } as never,
    signIn: credentials => signIns.push(credentials),
    takePendingWebLogin: () => {
      const wasPending = at.isLoginPending
      at.isLoginPending = false
      return wasPending
    },
  })
  return { at, desk, opened, signIns, visitor }
}

const opening = (screen: string, params: object) => ({
  type: 'NAVIGATE',
  target: 'root',
  payload: expect.objectContaining({
    name: 'app',
    pop: true,
    params: expect.objectContaining({
      screen: 'tabChallengesScreen',
      params: expect.objectContaining({ screen, params }),
    }),
  }),
})

test('one link is held, without its token, and opens once', () => {
  const { desk, opened, visitor } = startDesk()
  desk.receive(CHALLENGE.replace('id=1', 'slug=run&token=secret'))
  desk.receive('fennrow://profileScreen')
  desk.catchUp()
  expect(opened).toEqual([])
  visitor.user = ready
  desk.catchUp()
  desk.catchUp()
  expect(opened).toEqual([opening('challengeDetailsScreen', { slug: 'run' })])
})

test('what can never open leaves the place to the next link', () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation()
  const { desk, opened, visitor } = startDesk()
  visitor.user = newcomer
  for (const link of ['unknownScreen?secret', 'loginStack/loginSignupScreen', 'app', '']) {
    desk.receive(`fennrow://${link}`)
  }
  expect(warn.mock.calls).toEqual([
    ['No screen for the link fennrow://unknownScreen'],
    ['No screen for the link fennrow://loginStack/loginSignupScreen'],
  ])
  desk.receive(CHALLENGE)
  visitor.user = ready
  desk.catchUp()
  expect(opened).toHaveLength(1)
  warn.mockRestore()
})

test('links wait in order for the navigation', () => {
  const { at, desk, opened, visitor } = startDesk()
  visitor.user = ready
  at.isStanding = false
  desk.receive(CHALLENGE)
  desk.receive(CHALLENGE.replace('id=1', 'id=2'))
  expect(opened).toEqual([])
  at.isStanding = true
  desk.catchUp()
  expect(opened).toEqual(['1', '2'].map(id => opening('challengeDetailsScreen', { id })))
})

test('a link that was opened before the consent proved to be due opens again after it', () => {
  const { at, desk, opened, visitor } = startDesk()
  Object.assign(visitor, { user: ready, isConsentDue: null })
  at.isStanding = false
  desk.receive(CHALLENGE)
  at.isStanding = true
  desk.catchUp()
  expect(opened).toHaveLength(1)
  visitor.isConsentDue = true
  desk.catchUp()
  expect(opened).toHaveLength(1)
  visitor.isConsentDue = false
  desk.catchUp()
  expect(opened).toHaveLength(2)
})

test('a link signs in who is signed out, or has opened the web login', () => {
  const { at, desk, signIns, visitor } = startDesk()
  desk.receive('fennrow://?_id=a1&token=t%3D1')
  expect(signIns).toEqual([{ id: 'a1', token: 't=1' }])
  visitor.user = ready
  desk.receive('fennrow://?id=a3&token=t3')
  at.isLoginPending = true
  desk.receive('fennrow://?id=a4')
  desk.receive('fennrow://?id=a5&token=t5')
  desk.receive('fennrow://?id=a6&token=t6')
  expect(signIns.slice(1)).toEqual([{ id: 'a5', token: 't5' }])
})

test.each([
  ['two dots as id', 'id=..&token=t'],
  ['a long id', `id=${'a'.repeat(201)}&token=t`],
  ['a long token', `id=a1&token=${'t'.repeat(8001)}`],
  ['a line break', 'id=a1&token=t%0At'],
  ['a letter that no header takes', 'id=a1&token=%E2%82%AC'],
])('a link with %s signs nobody in, and the web login is still awaited', (_, query) => {
  const { at, desk, signIns } = startDesk()
  at.isLoginPending = true
  desk.receive(`fennrow://?${query}`)
  expect(signIns).toEqual([])
  expect(at.isLoginPending).toBe(true)
})
