import { getUrlParams } from '@/utils/text'

/** A link apart from its scheme: its path, and the pairs of its query as they were written. */
export const splitLink = (link: string) => {
  const [, scheme = '', path = '', query = ''] =
    link.match(/^([a-z][a-z0-9+.-]*:\/\/)?([^?]*)\??(.*)$/is) ?? []
  return { scheme, path, pairs: query.split('&').filter(Boolean) }
}

export const joinLink = ({ scheme, path, pairs }: ReturnType<typeof splitLink>) =>
  scheme + path + (pairs.length ? `?${pairs.join('&')}` : '')

/** What the query says, decoded. */
export const getLinkParams = (link: string) => getUrlParams(`?${splitLink(link).pairs.join('&')}`)

/** The route names that the link walks through. */
export const getLinkRoutes = (link: string) => splitLink(link).path.split('/').filter(Boolean)

/** The last one is what it wants to show. */
export const getScreenNameFromDeeplink = (link: string) => getLinkRoutes(link).at(-1) ?? ''

/** Nothing but a sign-in may see the token. */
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
