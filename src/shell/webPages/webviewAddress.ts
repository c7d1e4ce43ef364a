import { getBuildValue } from '@/config/build'
import type { StoredCredentials } from '@/utils/credentials'
import { getName, withoutPairs } from '../links/linkText'

/** The params of the web view. Application screens pass values of any type, a link only strings. */
export interface WebviewParams {
  /** A path below a base URL, or with `absolute` a complete URL. */
  path?: string
  /** Any value, even `false`, selects a page that needs no sign-in. */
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

/**
 * Returns `undefined` while a part is missing. The URL of a signed-in page contains the member's
 * token.
 */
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

/**
 * Returns the URL without the member's credentials, since a shared URL must not sign anybody in.
 * `undefined` if they cannot be removed.
 */
export const getSharedAddress = (address: string, token: string | undefined) => {
  const shared = withoutPairs(address, 'authorization', 'token')
  return isWebAddress(shared) && !(token && holds(shared, token)) ? shared : undefined
}

/**
 * Adds the query to a path, which may come from a link. The params of the path must neither replace
 * those of the query nor absorb them.
 */
const joinQuery = (path: string, query: string) => {
  const [, page, given = '', fragment] = /^([^?#]*)(?:\?([^#]*))?(.*)$/s.exec(path)!
  const ours = query.split('&').map(getName)
  const kept = given
    // Browsers remove these characters from a URL, even in the middle of a param's name.
    .replace(/[\t\n\r]/g, '')
    .split('&')
    .filter(pair => pair && !ours.includes(getName(pair)))
  return `${page}?${[...kept, query].join('&')}${fragment}`
}

const liesBelow = (address: string, base: string) =>
  isWebAddress(address) && new URL(address).href.startsWith(new URL(base).href)

/** Whether the text contains the secret, plain or percent-encoded any number of times. */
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

/** Shortens a URL to fit into the header. */
export const shortenAddress = (address = '') => {
  const text = address.replace(/^(\w+:)?\/\//, '')
  return text.length < 23 ? text : `${text.slice(0, 20)}...`
}
