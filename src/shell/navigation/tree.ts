import type { StackNavigationOptions } from '@react-navigation/stack'
import type { ScreenRegistry } from '../screenRegistry'

/**
 * The navigator tree of an edition, which arranges the registered screens in stacks and tabs. Every
 * `name` in it is a key of the screen registry, never a route name.
 */
export interface EditionNavigator {
  /** The first one that the member may see is opened initially. */
  screens: RootNode[]
}

export type RootNode = StackScreenNode | StackNavigatorNode | TabNavigatorNode

export type NavigatorNode = RootNode | TabScreenNode

export const STACK_SCREEN = 'StackScreen'
export const STACK_NAVIGATOR = 'StackNavigator'
export const TAB_NAVIGATOR = 'TabNavigator'
export const TAB_SCREEN = 'TabScreen'

export interface StackScreenNode {
  type: typeof STACK_SCREEN
  name: ScreenKey
  options?: StackNavigationOptions
  /** The initial params of the screen. */
  props?: object
}

export interface StackNavigatorNode {
  type: typeof STACK_NAVIGATOR
  name: RouteKey
  /** The options of this stack's own route in its parent stack. */
  options?: StackNavigationOptions
  navigator: StackSpec
}

export interface TabNavigatorNode {
  type: typeof TAB_NAVIGATOR
  name: RouteKey
  options?: StackNavigationOptions
  navigator: {
    navigatorOptions: {
      /** Defaults to the first tab. */
      initialRootName?: RouteKey
      /** Names of colours in the theme. */
      screenOptions: { tabBarActiveTintColor: string; tabBarInactiveTintColor: string }
    }
    screens: (TabScreenNode | false)[]
  }
}

export interface TabScreenNode {
  type: typeof TAB_SCREEN
  name: RouteKey
  /** The translation key of the tab's label. */
  label: string
  /** The name of an icon in `tabIcons` or in the edition's assets. */
  icon: { type: string; badgeCount?: number }
  component: TabComponent | { navigator: StackSpec }
  /** Replaces the tab's label and stack for companies with lite features. */
  lite?: { label: string; screens: StackScreenNode[] }
}

interface TabComponent {
  name: ScreenKey
  props?: object
}

export interface StackSpec {
  navigatorOptions: {
    screenOptions?: StackNavigationOptions
    /** `false` disables the swipe back on every screen of the stack. */
    gestureEnabled?: boolean
    /** Adds a tooltip to the tab's icon, which points new members to their first challenge. */
    withChallengeTooltip?: boolean
  }
  /** In the order of the flow. A screen that exists only on the other system is `false`. */
  screens: (StackScreenNode | StackNavigatorNode | false)[]
}

/** Returns the nodes inside a navigator or tab on this system. A single screen has none. */
export const getInnerNodes = (node: NavigatorNode): NavigatorNode[] => {
  const holder = node.type === TAB_SCREEN ? node.component : node
  return 'navigator' in holder ? holder.navigator.screens.filter(screen => screen !== false) : []
}

type Registry = typeof ScreenRegistry

/** A key that stands for the route of a navigator or tab. */
export type RouteKey = {
  [Key in keyof Registry]: Registry[Key] extends string ? Key : never
}[keyof Registry]

export type ScreenKey = Exclude<keyof Registry, RouteKey>

let navigator: Partial<EditionNavigator> = {}

/** Stores the edition's tree. Only the root component calls this, before its first render. */
export const setNavigator = (tree: EditionNavigator) => {
  navigator = tree
}

/** Returns an empty record until the root component has rendered. */
export const getNavigator = () => navigator

/** Whether a navigator at the root of the edition's tree contains that screen or tab. */
export const treeHolds = (outer: RouteKey, inner: RouteKey | ScreenKey) =>
  (navigator.screens ?? [])
    .filter(({ name }) => name === outer)
    .flatMap(getInnerNodes)
    .some(({ name }) => name === inner)
