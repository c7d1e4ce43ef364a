import {
  StackActions,
  type NavigationContainerRef,
  type ParamListBase,
} from '@react-navigation/native'
import { getRouteOfNode } from '../links/treeSearch'
import { openScreen } from './openScreen'
import { getInnerNodes, getNavigator, TAB_SCREEN, type NavigatorNode } from './tree'

/**
 * Adds `screens` to the browser's console. It takes keys of the registry:
 * `screens.open('HelpScreen')`.
 */
export const offerScreensInConsole = (root: NavigationContainerRef<ParamListBase>) => {
  /** Returns `undefined` for a screen that the edition lacks or the member may not see. */
  const findRoute = (key: string) => {
    const routeNames = root.getRootState()?.routeNames ?? []
    const node = (getNavigator().screens ?? [])
      .filter(each => routeNames.includes(getRouteOfNode(each) ?? ''))
      .flatMap(withInnerNodes)
      .find(each => keyOf(each) === key)
    return node && getRouteOfNode(node)
  }
  const open = (key: string, params?: object) => {
    const name = findRoute(key)
    if (name) openScreen({ name, params }, { isLite: false, root })
  }
  /** Closes the screens above the tabs. */
  const uncover = () => {
    const state = root.getRootState()
    if (state?.index) root.dispatch({ ...StackActions.popToTop(), target: state.key })
  }
  Object.assign(globalThis, { screens: { has: (key: string) => !!findRoute(key), open, uncover } })
}

/** Returns the node's registry key. For a tab without a stack, that is the key of its screen. */
const keyOf = (node: NavigatorNode) =>
  node.type === TAB_SCREEN && 'name' in node.component ? node.component.name : node.name

const withInnerNodes = (node: NavigatorNode): NavigatorNode[] => [
  node,
  ...getInnerNodes(node).flatMap(withInnerNodes),
]
