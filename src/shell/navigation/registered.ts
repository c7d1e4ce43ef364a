import { ScreenRegistry, type ScreenRecord } from '../screenRegistry'
import { isScreenRecord } from '../screenRegistry/screen'
import {
  STACK_NAVIGATOR,
  STACK_SCREEN,
  TAB_NAVIGATOR,
  type NavigatorNode,
  type RouteKey,
  type ScreenKey,
} from './tree'

/** The route of a navigator or tab. */
export const getRoute = (key: RouteKey) => ScreenRegistry[key]

export const getScreen = (key: ScreenKey) => ScreenRegistry[key] as ScreenRecord

/**
 * Whether there is anything to build. Some trees name screens that do not exist: these are left out,
 * and with them a stack or tab that would be empty.
 */
export const isBuildable = <Node extends NavigatorNode>(node: Node | false): node is Node => {
  if (!node) return false
  switch (node.type) {
    case STACK_SCREEN:
      return isScreenRecord(ScreenRegistry[node.name]) || warnOnce(node.name)
    case STACK_NAVIGATOR:
    case TAB_NAVIGATOR:
      return (node.navigator.screens as (NavigatorNode | false)[]).filter(isBuildable).length > 0
    default:
      return 'navigator' in node.component
        ? node.component.navigator.screens.filter(isBuildable).length > 0
        : node.component.name in ScreenRegistry || warnOnce(node.component.name)
  }
}

const warned = new Set<string>()

/** Says once what a tree names in vain. */
export const warnOnce = (name: string) => {
  if (!warned.has(name)) console.warn(`The navigation has no "${name}"`)
  warned.add(name)
  return false
}
