import { getKelmoUrl } from './getKelmoUrl'
import { getSharedAddress, getWebviewAddress, shortenAddress } from './webviewAddress'

jest.mock('@/device/timezone', () => ({ getTimezone: () => 'Europe/Paris' }))
jest.mock('@/device/phoneId', () => ({ getPhoneId: () => 'phone' }))

const ACCOUNT = 'http://localhost:4400/account'
const end = 'userTimezone=Europe%2FParis&callback_success=fennrow://'
const route = { params: { data: { group: { _id: 'g1' } } } }

test.each([
  [{}, `signup?webview=1&${end}`],
  [{ isSignup: false, route }, `login?webview=1&${end}`],
  [
    { destination: 'login', isSignup: true, hasSSOLogin: true, route, appLanguage: 'fr' } as const,
    `login?webview=1&group-id=g1&language=fr&${end}`,
  ],
  [
    { hasSSOLogin: true, enterpriseGroupId: 'g2', route, clientId: 'c1', distinctId: 'd1' },
    `signup?webview=1&group-id=g2&client-id=c1&${end}&mixpanel-distinct-id=d1`,
  ],
])('the address of the web login for %j', (request, address) => {
  expect(getKelmoUrl(request)).toBe(`${ACCOUNT}/${address}`)
})

test('the phone is named only to attribution, and its entry may be empty', () => {
  expect(getKelmoUrl({ deviceId: 'x', deviceType: 'idfa' })).not.toMatch('devices')
  const { searchParams } = new URL(getKelmoUrl({ adjustToken: 'secret' }))
  expect(searchParams.get('devices')).toBe('[{},{"id":"phone","type":"idfv"}]')
})

const session = { appLanguage: 'en', clientId: 'c1', credentials: { id: 'a1', token: 't==' } }

test.each([
  [
    { path: 'profile/edit' },
    `${ACCOUNT}/profile/edit?authorization=t==&user-id=a1&client-id=c1&webview=1&language=en`,
  ],
  [{ path: 'help', connect: '' }, 'http://localhost:4400/web/help'],
  [{ path: 'https://a.example/b', connect: false, absolute: true }, 'https://a.example/b'],
  [{ path: 'javascript:alert()', connect: false, absolute: true }, undefined],
  [{ path: 'https://', connect: false, absolute: true }, undefined],
  [{}, undefined],
])('a web view with %j shows its page', (params, address) => {
  expect(getWebviewAddress(params, session)).toBe(address)
})

test.each(['clientId', 'credentials'])('a signed-in page waits for the %s', name => {
  expect(getWebviewAddress({ path: 'help' }, { ...session, [name]: undefined })).toBeUndefined()
})

test('long addresses are cut', () => {
  expect(shortenAddress('https://a.example/345678901234')).toBe('a.example/345678901234')
  expect(shortenAddress('//a.example/3456789012345')).toBe('a.example/3456789012...')
})

const OURS = 'authorization=t==&user-id=a1&client-id=c1&webview=1&language=en'

test.each([
  ['login?next=https://evil.example/', `${ACCOUNT}/login?next=https://evil.example/&${OURS}`],
  ['help#top?a', `${ACCOUNT}/help?${OURS}#top?a`],
  ['help?%75ser-id=a2&a=1&web\tview&language=de#top', `${ACCOUNT}/help?a=1&${OURS}#top`],
  ['../web/help', undefined],
  ['%2e%2e\\accounts', undefined],
])('the path %j of a link cannot get at the token', (path, address) => {
  expect(getWebviewAddress({ path }, session)).toBe(address)
})

test.each([
  ['a=1&authorization=tok==&token=other', 'https://a.example/?a=1'],
  ['next=x?authorization=tok==', undefined],
  ['bad=%&next=%74ok%3d%3D', undefined],
  ['next=tok%253D%253D', undefined],
])('an address with %s is shared as %s', (query, shared) => {
  expect(getSharedAddress(`https://a.example/?${query}`, 'tok==')).toBe(shared)
})
