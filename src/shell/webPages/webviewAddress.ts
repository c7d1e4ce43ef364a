import { getBuildValue } from '@/config/build'
import type { StoredCredentials } from '@/utils/credentials'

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
  return `${getBuildValue('KELMO_URL')}/${path}?${query}`
}

export const isWebAddress = (text: string) => {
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
