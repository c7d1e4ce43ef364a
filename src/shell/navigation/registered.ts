import { ScreenRegistry, type ScreenRecord } from '../screenRegistry'
import { isScreenRecord } from '../screenRegistry/screen'
import {
  getInnerNodes,
  STACK_SCREEN,
  TAB_SCREEN,
  type NavigatorNode,
  type RouteKey,
  type ScreenKey,
} from './tree'

/** Returns the route name of a navigator or tab. */
export const getRoute = (key: RouteKey) => ScreenRegistry[key]

export const getScreen = (key: ScreenKey) => ScreenRegistry[key] as ScreenRecord

/**
 * Whether the node has anything to render. Some trees name screens that do not exist. These are
 * left out, and so is a stack or tab that would be empty.
 */
export const isBuildable = <Node extends NavigatorNode>(node: Node | false): node is Node => {
  if (!node) return false
  if (node.type === STACK_SCREEN) {
    return isScreenRecord(ScreenRegistry[node.name]) || warnOnce(node.name)
  }
  if (node.type === TAB_SCREEN && 'name' in node.component) {
    return node.component.name in ScreenRegistry || warnOnce(node.component.name)
  }
  return getInnerNodes(node).filter(isBuildable).length > 0
}

const warned = new Set<string>()

/** Warns once about a name in a navigator tree that does not exist. */
export const warnOnce = (name: string) => {
  if (!warned.has(name)) console.warn(`The navigation has no "${name}"`)
  warned.add(name)
  return false
}
