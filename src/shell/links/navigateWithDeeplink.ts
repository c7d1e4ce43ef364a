import {
  getActionFromState,
  type NavigationContainerRef,
  type NavigationState,
  type ParamListBase,
  type PartialState,
} from '@react-navigation/native'
import { getNavigator, type NavigatorNode } from '../navigation'
import { openFirstScreen } from '../navigation/openScreen'
import { getLinkParams, getLinkRoutes, splitLink } from './linkText'
import { getRouteOfNode, getScreenPathFromScreen, getScreensArrayFromNavigator } from './treeSearch'

export type Navigation = Pick<
  NavigationContainerRef<ParamListBase>,
  'dispatch' | 'getRootState' | 'isReady'
>

/** Opens the link's screen. Returns false if the navigation does not contain it at the moment. */
export const navigateWithDeeplink = (link: string, navigation: Navigation): boolean => {
  const root = navigation.getRootState()
  if (!root) return false
  const nodes = (getNavigator().screens ?? []).filter(node =>
    root.routeNames.includes(getRouteOfNode(node) ?? ''),
  )
  const path = getPathOfLink(link, nodes)
  if (path && openFirstScreen(path, getParams(link), root, navigation)) return true
  const state = getStateOfLink(link, nodes)
  const action = state && getActionFromState(state)
  if (action?.type !== 'NAVIGATE') return false
  // `pop` returns to the existing tabs. Without it, a second set of tabs would open above them.
  navigation.dispatch({ ...action, target: root.key, payload: { ...action.payload, pop: true } })
  return true
}

export type LinkState = PartialState<NavigationState>

/**
 * Returns a navigation state with the link's screen inside its navigators, or `undefined` if the
 * nodes do not contain it.
 */
export const getStateOfLink = (
  link: string,
  nodes: readonly NavigatorNode[],
): LinkState | undefined => {
  const path = getPathOfLink(link, nodes)
  return path && nest(path, getParams(link))
}

const getPathOfLink = (link: string, nodes: readonly NavigatorNode[]) => {
  const routes = getLinkRoutes(link)
  if (hasPath(nodes, routes)) return routes
  const screen = routes.at(-1)
  const path = screen && getScreenPathFromScreen({ screens: nodes }, screen)
  return path ? path.split('/').filter(Boolean) : undefined
}

/**
 * Whether the nodes contain this path. For a screen that exists in several places, the link's own
 * path decides.
 */
const hasPath = (nodes: readonly NavigatorNode[], [route, ...inner]: string[]): boolean => {
  const node = nodes.find(each => getRouteOfNode(each) === route)
  if (!node) return false
  return !inner.length || hasPath(getScreensArrayFromNavigator(node).screens, inner)
}

const nest = ([name = '', ...inner]: string[], params?: object): LinkState => ({
  routes: [inner.length ? { name, state: nest(inner, params) } : { name, params }],
})

const getParams = (link: string) => (splitLink(link).pairs.length ? getLinkParams(link) : undefined)
