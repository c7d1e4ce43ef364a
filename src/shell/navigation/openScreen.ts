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
import { getInnerNodes, getNavigator, TAB_SCREEN, type NavigatorNode } from './tree'

interface Target {
  name: string
  params?: object
}

interface Surroundings {
  /** Of the screen that asks. */
  own?: Pick<NavigationProp<ParamListBase>, 'dispatch' | 'getState'>
  root: Pick<NavigationContainerRef<ParamListBase>, 'dispatch' | 'getRootState'>
  /** The member's company has lite features, with which some tabs hold other screens. */
  isLite: boolean
}

export const openScreen = (target: Target, { isLite, own, root }: Surroundings) => {
  // Some screens stand in several places. The caller's own stack keeps the way back to the caller.
  const ownState = own?.getState()
  if (own && ownState?.type === 'stack' && ownState.routeNames.includes(target.name)) {
    const pop = target.name === ownState.routeNames[0] || target.name === ScreenNames.MAIN
    return own.dispatch(CommonActions.navigate(target.name, target.params, { pop }))
  }

  const state = root.getRootState()
  if (!state) return
  const open = (getNavigator().screens ?? []).filter(node =>
    state.routeNames.includes(getRouteOfNode(node) ?? ''),
  )
  const path = findPath(open, target.name, isLite)
  if (!path) return
  const navigate = (routes: string[], params?: object) => {
    const outermost = nest(routes, params)
    // Goes back to the navigator that exists: else a second one would lie over the first.
    const pop = routes.length > 1 || outermost.name === ScreenNames.MAIN
    const action = CommonActions.navigate(outermost.name, outermost.params, { pop })
    root.dispatch({ ...action, target: state.key })
  }

  const around = path.slice(0, -1)
  const isInTab = around.length === 2 && around[0] === ScreenNames.MAIN
  const tabStack = isInTab ? getInnerState(state, around) : undefined
  if (!tabStack) return navigate(path, target.params)
  root.dispatch({ ...CommonActions.reset(overFirstScreen(tabStack, target)), target: tabStack.key })
  navigate(around)
}

/** The routes from the outermost navigator down to the given one. The shortest way wins. */
const findPath = (nodes: NavigatorNode[], route: string, isLite: boolean): string[] | undefined => {
  if (nodes.some(node => getRouteOfNode(node) === route)) return [route]
  for (const node of nodes) {
    const lite = isLite && node.type === TAB_SCREEN ? node.lite : undefined
    const path = findPath(lite?.screens ?? getInnerNodes(node), route, isLite)
    if (path) return [getRouteOfNode(node) ?? '', ...path]
  }
}

/** `initial: false` lets a tab that has not been visited yet put its first screen below. */
const nest = ([name = '', ...inner]: string[], params?: object, isInTabs = false): Target => {
  if (!inner.length) return { name, params }
  const next = nest(inner, params, name === ScreenNames.MAIN)
  return { name, params: { screen: next.name, params: next.params, initial: !isInTabs } }
}

/** Nothing while that navigator has not been shown. */
const getInnerState = (state: NavigationState, routes: string[]) =>
  routes.reduce<NavigationState | undefined>(
    (outer, name) =>
      outer?.routes.find(route => route.name === name)?.state as NavigationState | undefined,
    state,
  )

/** What is open already stays mounted: the first screen keeps its place, and two presses act once. */
const overFirstScreen = ({ routeNames: [first = ''], routes }: NavigationState, target: Target) => {
  const bottom = routes.find(({ name }) => name === first) ?? { name: first }
  if (target.name === first) return { routes: [{ ...bottom, ...target }] as Target[] }
  const same = routes.find(
    ({ name, params }) => name === target.name && shallowEqual(params, target.params),
  )
  return { routes: [bottom, same ?? target] as Target[] }
}
