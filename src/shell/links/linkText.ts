import { getUrlParams } from '@/utils/text'

/**
 * Splits a link into its scheme, its path, and the `name=value` pairs of its query, still encoded.
 */
export const splitLink = (link: string) => {
  const [, scheme = '', path = '', query = ''] =
    link.match(/^([a-z][a-z0-9+.-]*:\/\/)?([^?]*)\??(.*)$/is) ?? []
  return { scheme, path, pairs: query.split('&').filter(Boolean) }
}

export const joinLink = ({ scheme, path, pairs }: ReturnType<typeof splitLink>) =>
  scheme + path + (pairs.length ? `?${pairs.join('&')}` : '')

/** Returns the decoded params of the link's query. */
export const getLinkParams = (link: string) => getUrlParams(`?${splitLink(link).pairs.join('&')}`)

/** Returns the route names in the link's path. */
export const getLinkRoutes = (link: string) => splitLink(link).path.split('/').filter(Boolean)

/** Returns the last route name in the link's path: the screen to open. */
export const getScreenNameFromDeeplink = (link: string) => getLinkRoutes(link).at(-1) ?? ''

/** Removes the token, which only the sign-in may see. */
export const withoutToken = (link: string) => withoutPairs(link, 'token')

export const withoutPairs = (link: string, ...names: string[]) => {
  const { pairs, ...rest } = splitLink(link)
  return joinLink({ ...rest, pairs: pairs.filter(pair => !names.includes(getName(pair))) })
}

export const getName = (pair: string) => {
  const [name = ''] = pair.split('=', 1)
  try {
    return decodeURIComponent(name)
  } catch {
    return name
  }
}
