import type { NavigationState, PartialState, Route } from '@react-navigation/native'
import { ScreenNames } from '@/config/routes'
import { toWellFormed } from '@/engine/utils/wellFormed'
import type { AddressLinking, GetState, ReadPath } from './pageAddressTypes'

/** Puts a link in the place of the page's address, without a new entry in the history. */
export const showAddress = (link: string): void => {
  const path = link.replace(/^[a-z][a-z0-9+.-]*:/i, '').replace(/^\/*/, '/')
  window.history.replaceState(window.history.state, '', withOverrides(path))
}

/** Lets the address follow the navigation, and the navigation the browser's own buttons. */
export const linkAddress = (readPath: ReadPath, getRootState: GetState): AddressLinking => {
  stepOverFrames()
  // Assigned, so that a navigation that is mounted anew does not add another one.
  window.onpopstate = () => setTimeout(correctAddress, 0, getRootState)
  return {
    prefixes: [],
    getStateFromPath: path => readPath(withoutOverrides(path)),
    getPathFromState: state => getPath(state) ?? window.location.pathname + window.location.search,
  }
}

/** After a sign-out the browser still knows the screens from before, which the navigation cannot show. */
const correctAddress = (getRootState: GetState) => {
  const state = getRootState()
  const [, root] = window.location.pathname.split('/')
  if (!state || state.routes[state.index]?.name === root) return
  const path = getPath(state)
  if (path) window.history.replaceState(window.history.state, '', path)
}

/**
 * Whether the browser's own buttons are leading away from that route. One step back undoes a press that
 * has opened a tab with two screens, one over the other.
 */
export const isLeftByBrowser = (route: string): boolean =>
  window.event?.type === 'popstate' && !window.location.pathname.split('/').includes(route)

/** The part of the browser's Navigation API that is used here. It lists no entries of frames. */
interface OwnHistory {
  currentEntry: { index: number } | null
  entries: () => { key: string }[]
  traverseTo: (key: string) => { committed: Promise<unknown>; finished: Promise<unknown> }
}

/**
 * Every move of a framed page is an entry of the browser's history, also after the frame has gone.
 * The navigation library counts only its own when it steps back, and the address would fall behind.
 */
const stepOverFrames = () => {
  const own = (window as { navigation?: OwnHistory }).navigation
  if (!own) return
  window.history.go = (steps = 0) => {
    const target = own.currentEntry && own.entries()[own.currentEntry.index + steps]
    if (!steps || !target) return History.prototype.go.call(window.history, steps)
    // A later move may overtake this one.
    void Promise.allSettled(Object.values(own.traverseTo(target.key)))
  }
}

type State = NavigationState | PartialState<NavigationState>

/** Nothing for screens that leave the address as it was. */
const getPath = (state: State): string | undefined => {
  const routes = getShownRoutes(state)
  const names = routes.map(({ name }) => name)
  const path = `/${names.join('/')}`
  // The page in a web view may hold a token. The consent covers what the address asks for.
  if (names.at(-1) === ScreenNames.WEBVIEW || path === `/${ScreenNames.COOKIES_PRIVACY}`) return
  // Its cards fit into no address, and its texts mean nothing without them.
  if (names.at(-1) === ScreenNames.SHARE_CAROUSEL) return withOverrides(path)
  const pairs = Object.entries(routes.at(-1)?.params ?? {})
    .filter(([name, value]) => !UNSHOWN.includes(name) && isPlain(value))
    .map(pair => pair.map(part => encodeURIComponent(toWellFormed(String(part)))).join('='))
  return withOverrides(pairs.length ? `${path}?${pairs.join('&')}` : path)
}

/** The token, and what links ask of the home tab: a reload would do that again. */
const UNSHOWN = ['token', 'hasPositiveRating', 'subscribeNewsletter', 'openSettings']

/** From the outermost to the innermost. */
const getShownRoutes = ({ index, routes }: State): Pick<Route<string>, 'name' | 'params'>[] => {
  const route = routes[index ?? routes.length - 1]
  if (!route) return []
  return route.state ? [route, ...getShownRoutes(route.state)] : [route]
}

/** An absent flag reads as false again, the text "false" would not. */
const isPlain = (value: unknown) => value === true || ['string', 'number'].includes(typeof value)

// What a test build shows is no part of any link, and stays in the address.

const isOverride = (pair: string) => /^(os|platform)=/.test(pair)

const pairsOf = (query: string) => query.split('&').filter(Boolean)

export const getOverrides = (): string => {
  const pairs = pairsOf(window.location.search.slice(1)).filter(isOverride)
  return pairs.length ? `?${pairs.join('&')}` : ''
}

const withOverrides = (path: string) => {
  const overrides = getOverrides()
  return path.includes('?') ? path + overrides.replace('?', '&') : path + overrides
}

export const withoutOverrides = (address: string): string => {
  const [path = '', ...query] = address.split('?')
  const pairs = pairsOf(query.join('?')).filter(pair => !isOverride(pair))
  return pairs.length ? `${path}?${pairs.join('&')}` : path
}
