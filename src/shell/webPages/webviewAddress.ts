import { getBuildValue } from '@/config/build'
import type { StoredCredentials } from '@/utils/credentials'
import { getName, withoutPairs } from '../links/linkText'

/** An application screen hands over values; a link delivers texts. */
export interface WebviewParams {
  /** Below a base address; a whole address with `absolute`. */
  path?: string
  /** Its mere presence selects a page that is open to everybody. */
  connect?: unknown
  absolute?: unknown
  onNavigationChange?: unknown
  onClosePress?: unknown
  withShare?: unknown
  withBackButton?: unknown
}

interface Session {
  credentials?: StoredCredentials
  clientId?: string
  appLanguage?: string | null
}

/** Nothing while something is missing. The address of a signed-in page holds the member's token. */
export const getWebviewAddress = (
  { absolute, connect, path }: WebviewParams,
  { appLanguage, clientId, credentials }: Session,
): string | undefined => {
  if (!path) return undefined
  if (connect !== undefined) {
    if (absolute) return isWebAddress(path) ? path : undefined
    return `${getBuildValue('WEBVIEW_URL')}/${path}`
  }
  const { id, token } = credentials ?? {}
  if (!id || !token || !clientId) return undefined
  const query = `authorization=${token}&user-id=${id}&client-id=${clientId}&webview=1&language=${appLanguage}`
  const base = `${getBuildValue('KELMO_URL')}/`
  const address = base + joinQuery(path, query)
  return liesBelow(address, base) ? address : undefined
}

/** Whoever gets a shared address must not be signed in by it. Nothing when it cannot be made so. */
export const getSharedAddress = (address: string, token: string | undefined) => {
  const shared = withoutPairs(address, 'authorization', 'token')
  return isWebAddress(shared) && !(token && holds(shared, token)) ? shared : undefined
}

/** A link chooses the path: none of its pairs may swallow one of ours, or stand in for it. */
const joinQuery = (path: string, query: string) => {
  const [, page, given = '', fragment] = /^([^?#]*)(?:\?([^#]*))?(.*)$/s.exec(path)!
  const ours = query.split('&').map(getName)
  const kept = given
    // Browsers drop these from an address, also from the middle of a name.
    .replace(/[\t\n\r]/g, '')
    .split('&')
    .filter(pair => pair && !ours.includes(getName(pair)))
  return `${page}?${[...kept, query].join('&')}${fragment}`
}

const liesBelow = (address: string, base: string) =>
  isWebAddress(address) && new URL(address).href.startsWith(new URL(base).href)

/** Plain, or percent-encoded any number of times. */
const holds = (text: string, secret: string): boolean => {
  if (text.includes(secret)) return true
  const decoded = text.replace(/%([0-9a-f]{2})/gi, (_, code: string) =>
    String.fromCharCode(parseInt(code, 16)),
  )
  return decoded !== text && holds(decoded, secret)
}

const isWebAddress = (text: string) => {
  if (!/^https?:\/\//.test(text)) return false
  try {
    return Boolean(new URL(text))
  } catch {
    return false
  }
}

/** What the header has room for. */
export const shortenAddress = (address = '') => {
  const text = address.replace(/^(\w+:)?\/\//, '')
  return text.length < 23 ? text : `${text.slice(0, 20)}...`
}
