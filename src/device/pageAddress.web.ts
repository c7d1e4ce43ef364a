import type { NavigationState, PartialState, Route } from '@react-navigation/native'
import { ScreenNames } from '@/config/routes'
import { toWellFormed } from '@/engine/utils/wellFormed'
import type { AddressLinking, GetState, ReadPath } from './pageAddressTypes'

/** Puts a link in the place of the page's URL, without a new entry in the history. */
export const showAddress = (link: string): void => {
  const path = link.replace(/^[a-z][a-z0-9+.-]*:/i, '').replace(/^\/*/, '/')
  window.history.replaceState(window.history.state, '', withOverrides(path))
}

/** Lets the URL follow the navigation, and the navigation the browser's own buttons. */
export const linkAddress = (readPath: ReadPath, getRootState: GetState): AddressLinking => {
  stepOverFrames()
  known.clear()
  // Assigned, so that a navigation that mounts again replaces the listener instead of adding one.
  window.onpopstate = () => {
    if (!known.has(getEntryId())) known.clear()
    correction = setTimeout(correctAddress, 0, getRootState)
  }
  return {
    prefixes: [],
    getStateFromPath: path => readPath(withoutOverrides(path)),
    getPathFromState: state => {
      // React Navigation writes its entry right after this call.
      queueMicrotask(() => known.add(getEntryId()))
      return getPath(state) ?? window.location.pathname + window.location.search
    },
  }
}

/**
 * The ids of the entries in the browser's history that React Navigation knows. It forgets all of
 * them in a reload, and when the browser leads to an entry that it does not know.
 */
const known = new Set<unknown>()

/** React Navigation gives each entry an id. */
const getEntryId = (): unknown => window.history.state?.id

let correction: ReturnType<typeof setTimeout> | undefined

/**
 * Corrects the URL when the browser's back button leads to a screen that the navigation cannot
 * show, such as one from before a sign-out.
 */
const correctAddress = (getRootState: GetState) => {
  const state = getRootState()
  const [, root] = window.location.pathname.split('/')
  if (!state || state.routes[state.index]?.name === root) return
  const path = getPath(state)
  if (path) window.history.replaceState(window.history.state, '', path)
}

/** Returns whether the browser's back or forward button causes the present navigation. */
export const isByBrowser = (): boolean => window.event?.type === 'popstate'

/**
 * Returns whether a screen can refuse to be left. When the browser's back button removes it, the
 * browser has already gone to another entry, and React Navigation returns only from those that it
 * knows.
 */
export const canRefuse = (): boolean => !isByBrowser() || known.has(getEntryId())

/** Returns whether the browser's back or forward button is leaving that route. */
export const isLeftByBrowser = (route: string): boolean =>
  isByBrowser() && !window.location.pathname.split('/').includes(route)

/** The part of the browser's Navigation API that is used here. It lists no entries of frames. */
interface OwnHistory {
  currentEntry: { index: number } | null
  entries: () => { key: string }[]
  traverseTo: (key: string) => { committed: Promise<unknown>; finished: Promise<unknown> }
}

/**
 * Every page that a frame opens adds an entry to the browser's history, which stays when the frame
 * has gone. React Navigation counts only its own entries when it goes back, so the URL would fall
 * behind.
 */
const stepOverFrames = () => {
  const own = (window as { navigation?: OwnHistory }).navigation
  window.history.go = (steps = 0) => {
    // If a screen has refused to be left, this returns to its entry. The URL of the entry before it
    // has to stay as it is.
    clearTimeout(correction)
    const target = own?.currentEntry && own.entries()[own.currentEntry.index + steps]
    if (!steps || !target) return History.prototype.go.call(window.history, steps)
    // Both promises reject when a later navigation overtakes this one.
    void Promise.allSettled(Object.values(own.traverseTo(target.key)))
  }
}

type State = NavigationState | PartialState<NavigationState>

/** Returns `undefined` for screens that leave the page's URL as it was. */
const getPath = (state: State): string | undefined => {
  const routes = getShownRoutes(state)
  const names = routes.map(({ name }) => name)
  const path = `/${names.join('/')}`
  // The URL of a web view's page may contain a token. The cookie consent only covers the screen
  // that the URL names.
  if (names.at(-1) === ScreenNames.WEBVIEW || path === `/${ScreenNames.COOKIES_PRIVACY}`) return
  // The cards of the share carousel fit into no URL, and its other params are useless without them.
  if (names.at(-1) === ScreenNames.SHARE_CAROUSEL) return withOverrides(path)
  const pairs = Object.entries(routes.at(-1)?.params ?? {})
    .filter(([name, value]) => !UNSHOWN.includes(name) && isPlain(value))
    .map(pair => pair.map(part => encodeURIComponent(toWellFormed(String(part)))).join('='))
  return withOverrides(pairs.length ? `${path}?${pairs.join('&')}` : path)
}

/**
 * Params that stay out of the URL: the token, and what links ask of the home tab, since a reload
 * would do that again.
 */
const UNSHOWN = ['token', 'hasPositiveRating', 'subscribeNewsletter', 'openSettings']

/** Returns the visible routes, from the outermost to the innermost. */
const getShownRoutes = ({ index, routes }: State): Pick<Route<string>, 'name' | 'params'>[] => {
  const route = routes[index ?? routes.length - 1]
  if (!route) return []
  return route.state ? [route, ...getShownRoutes(route.state)] : [route]
}

/** Leaves `false` out: a missing flag reads as false again, the text "false" would not. */
const isPlain = (value: unknown) => value === true || ['string', 'number'].includes(typeof value)

// `os` and `platform` select what a test build shows. They are no part of any link, and stay in the
// URL.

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
