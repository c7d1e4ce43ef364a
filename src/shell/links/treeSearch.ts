import { getInnerNodes, type NavigatorNode } from '../navigation'
import { ScreenRegistry, type RegistryEntry } from '../screenRegistry'

// Links and the entries of the More menu contain route names. An edition's tree contains keys of
// the screen registry.

/** A whole navigator tree, or one node of it. */
type SearchNode = { screens?: readonly NavigatorNode[] } | NavigatorNode

/** Returns the first key in the registry with this route. */
export const getNavigatorScreenIdentifier = (route: string): string | undefined =>
  Object.keys(ScreenRegistry).find(key => getRouteOfKey(key) === route)

/** Returns the name of the node that directly contains the route. The root has no name. */
export const getStackNameFromScreen = (node: SearchNode, route: string): string | undefined => {
  const { name, screens } = getScreensArrayFromNavigator(node)
  // A direct child wins over a nested route that comes before it.
  if (isScreenInRootNavigator(screens, route)) return name
  for (const screen of screens) {
    const found = getStackNameFromScreen(screen, route)
    if (found) return found
  }
}

/** Returns the routes from this node down to the given one, joined by "/". */
export const getScreenPathFromScreen = (node: SearchNode, route: string): string | undefined => {
  if (hasRoute(node, route)) return route
  const { screens } = getScreensArrayFromNavigator(node)
  // Direct children come first, so that they win over nested routes.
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

/**
 * Compares the route of the node's own registry entry, since two landing screens share one route.
 */
const hasRoute = (node: SearchNode, route: string) => getRouteOfNode(node) === route

export const getRouteOfNode = (node: SearchNode) =>
  'type' in node ? getRouteOfKey(node.name) : undefined

const getRouteOfKey = (key: string): string | undefined => {
  // Some trees contain names that the registry lacks.
  const entry = (ScreenRegistry as Record<string, RegistryEntry | undefined>)[key]
  if (typeof entry === 'string') return entry
  return entry && 'component' in entry ? entry.name : undefined
}
