import {
  CommonActions,
  type NavigationContainerRef,
  type NavigationProp,
  type NavigationState,
  type ParamListBase,
} from '@react-navigation/native'
import { shallowEqual } from 'react-redux'
import { ScreenNames } from '@/config/routes'
import { getRouteOfNode } from '../links/treeSearch'
import { filterNavigatorScreensFromStage } from './memberScreens'
import { getInnerNodes, getNavigator, TAB_SCREEN, type NavigatorNode } from './tree'

interface Target {
  name: string
  params?: object
}

type Container = NavigationContainerRef<ParamListBase>
type Dispatcher = Pick<Container, 'dispatch'>

interface Surroundings {
  /** The navigation of the calling screen. */
  own?: Pick<NavigationProp<ParamListBase>, 'dispatch' | 'getState'>
  root: Pick<Container, 'dispatch' | 'getRootState'>
  /** Whether the member's company has lite features, with which some tabs contain other screens. */
  isLite: boolean
}

export const openScreen = (target: Target, { isLite, own, root }: Surroundings) => {
  // Some screens are in several navigators. The one in the caller's own stack keeps the way back to
  // the caller.
  if (own && isInOwnStack(target.name, own)) {
    const pop = target.name === own.getState().routeNames[0] || target.name === ScreenNames.MAIN
    return own.dispatch(CommonActions.navigate(target.name, target.params, { pop }))
  }

  const state = root.getRootState()
  if (!state) return
  const open = (getNavigator().screens ?? []).filter(node =>
    state.routeNames.includes(getRouteOfNode(node) ?? ''),
  )
  const path = findPath(open, target.name, isLite)
  if (path) openPath(path, target.params, state, root)
}

/** Whether `openScreen` can open this route in this edition, for a member who sees the tabs. */
export const hasScreen = (name: string, { isLite, own }: Omit<Surroundings, 'root'>) => {
  if (own && isInOwnStack(name, own)) return true
  const nodes = filterNavigatorScreensFromStage(getNavigator().screens ?? [], 'ready')
  return Boolean(findPath(nodes, name, isLite))
}

const isInOwnStack = (name: string, own: NonNullable<Surroundings['own']>) => {
  const { routeNames, type } = own.getState()
  return type === 'stack' && routeNames.includes(name)
}

const openPath = (
  path: string[],
  params: object | undefined,
  state: NavigationState,
  root: Dispatcher,
) => {
  const navigate = (routes: string[], params?: object) => {
    const outermost = nest(routes, params)
    // `pop` returns to the existing navigator. Without it, a second one would open above the first.
    const pop = routes.length > 1 || outermost.name === ScreenNames.MAIN
    const action = CommonActions.navigate(outermost.name, outermost.params, { pop })
    root.dispatch({ ...action, target: state.key })
  }

  const tabStack = getTabStack(state, path)
  if (!tabStack) return navigate(path, params)
  const routes = overFirstScreen(tabStack, { name: path.at(-1) ?? '', params })
  root.dispatch({ ...CommonActions.reset(routes), target: tabStack.key })
  navigate(path.slice(0, -1))
}

/**
 * Opens the first screen of a tab and closes all others of its stack. Returns false for any other
 * path, without opening it.
 */
export const openFirstScreen = (...place: Parameters<typeof openPath>) => {
  const [path, , state] = place
  const isFirst = getTabStack(state, path)?.routeNames[0] === path.at(-1)
  if (isFirst) openPath(...place)
  return isFirst
}

/**
 * Returns the routes from the outermost navigator down to the given one. A direct child wins over a
 * nested route.
 */
const findPath = (nodes: NavigatorNode[], route: string, isLite: boolean): string[] | undefined => {
  if (nodes.some(node => getRouteOfNode(node) === route)) return [route]
  for (const node of nodes) {
    const lite = isLite && node.type === TAB_SCREEN ? node.lite : undefined
    const path = findPath(lite?.screens ?? getInnerNodes(node), route, isLite)
    if (path) return [getRouteOfNode(node) ?? '', ...path]
  }
}

/**
 * Nests the routes as params. With `initial: false`, a tab that has not been visited yet puts its
 * first screen below the opened one.
 */
const nest = ([name = '', ...inner]: string[], params?: object, isInTabs = false): Target => {
  if (!inner.length) return { name, params }
  const next = nest(inner, params, name === ScreenNames.MAIN)
  return { name, params: { screen: next.name, params: next.params, initial: !isInTabs } }
}

/**
 * Returns the state of the tab's stack that contains the last route. `undefined` outside the tabs,
 * and for a tab that has not been shown yet.
 */
const getTabStack = (state: NavigationState, path: string[]) => {
  const around = path.slice(0, -1)
  const isInTab = around.length === 2 && around[0] === ScreenNames.MAIN
  return isInTab ? getInnerState(state, around) : undefined
}

/** Returns `undefined` if that navigator has not been shown yet. */
const getInnerState = (state: NavigationState, routes: string[]) =>
  routes.reduce<NavigationState | undefined>(
    (outer, name) =>
      outer?.routes.find(route => route.name === name)?.state as NavigationState | undefined,
    state,
  )

/**
 * Returns the stack's first screen with the target above it. Screens that are already open stay
 * mounted, so a second press changes nothing.
 */
const overFirstScreen = ({ routeNames: [first = ''], routes }: NavigationState, target: Target) => {
  const bottom = routes.find(({ name }) => name === first) ?? { name: first }
  if (target.name === first) return { routes: [{ ...bottom, ...target }] as Target[] }
  const same = routes.find(
    ({ name, params }) => name === target.name && shallowEqual(params, target.params),
  )
  return { routes: [bottom, same ?? target] as Target[] }
}
