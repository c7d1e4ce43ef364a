import { getInnerNodes, type NavigatorNode } from '../navigation'
import { ScreenRegistry, type RegistryEntry } from '../screenRegistry'

// Links and entries of the More menu name routes; an edition's tree names keys of the registry.

/** The whole tree, or one node of it. */
type SearchNode = { screens?: readonly NavigatorNode[] } | NavigatorNode

/** The first key in the registry that has this route. */
export const getNavigatorScreenIdentifier = (route: string): string | undefined =>
  Object.keys(ScreenRegistry).find(key => getRouteOfKey(key) === route)

/** The name of the node whose own list holds the route. The root has no name. */
export const getStackNameFromScreen = (node: SearchNode, route: string): string | undefined => {
  const { name, screens } = getScreensArrayFromNavigator(node)
  // A direct hit wins over a deeper one that comes before it.
  if (isScreenInRootNavigator(screens, route)) return name
  for (const screen of screens) {
    const found = getStackNameFromScreen(screen, route)
    if (found) return found
  }
}

/** The routes from this node down to the given one, joined by "/". */
export const getScreenPathFromScreen = (node: SearchNode, route: string): string | undefined => {
  if (hasRoute(node, route)) return route
  const { screens } = getScreensArrayFromNavigator(node)
  // Here too a direct hit wins.
  for (const screen of [...screens.filter(each => hasRoute(each, route)), ...screens]) {
    const path = getScreenPathFromScreen(screen, route)
    if (path) return `${getRouteOfNode(node) ?? ''}/${path}`
  }
}

export const isScreenInRootNavigator = (nodes: readonly NavigatorNode[], route: string) =>
  nodes.some(node => hasRoute(node, route))

export const getScreensArrayFromNavigator = (
  node: SearchNode,
): { name?: string; screens: readonly NavigatorNode[] } =>
  'type' in node
    ? { name: node.name, screens: getInnerNodes(node) }
    : { screens: node.screens ?? [] }

/** Two landings share one route: the node's own entry decides, not the first that has the route. */
const hasRoute = (node: SearchNode, route: string) => getRouteOfNode(node) === route

export const getRouteOfNode = (node: SearchNode) =>
  'type' in node ? getRouteOfKey(node.name) : undefined

const getRouteOfKey = (key: string): string | undefined => {
  // Some trees name what the registry lacks.
  const entry = (ScreenRegistry as Record<string, RegistryEntry | undefined>)[key]
  if (typeof entry === 'string') return entry
  return entry && 'component' in entry ? entry.name : undefined
}
