import type { StackNavigationOptions } from '@react-navigation/stack'
import type { ScreenRegistry } from '../screenRegistry'

/**
 * An edition places the registered screens in stacks and tabs by a tree of records. Every name in it
 * is a key of the screen registry, never the text of a route.
 */
export interface EditionNavigator {
  /** In order: the first one that the member may see is the one that opens. */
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
  /** The screen starts with these parameters. */
  props?: object
}

export interface StackNavigatorNode {
  type: typeof STACK_NAVIGATOR
  name: RouteKey
  /** Of the stack's own route in the stack around it. */
  options?: StackNavigationOptions
  navigator: StackSpec
}

export interface TabNavigatorNode {
  type: typeof TAB_NAVIGATOR
  name: RouteKey
  options?: StackNavigationOptions
  navigator: {
    navigatorOptions: {
      /** The first tab when absent. */
      initialRootName?: RouteKey
      /** Names of theme colours. */
      screenOptions: { tabBarActiveTintColor: string; tabBarInactiveTintColor: string }
    }
    screens: (TabScreenNode | false)[]
  }
}

export interface TabScreenNode {
  type: typeof TAB_SCREEN
  name: RouteKey
  /** Key of the caption's text. */
  label: string
  /** An icon of the tab icon set, or one that the edition brings along. */
  icon: { type: string; badgeCount?: number }
  component: TabComponent | { navigator: StackSpec }
  /** Takes the place of caption and stack for companies with lite features. */
  lite?: { label: string; screens: StackScreenNode[] }
}

interface TabComponent {
  name: ScreenKey
  props?: object
}

export interface StackSpec {
  navigatorOptions: {
    screenOptions?: StackNavigationOptions
    /** false turns the back-swipe off on every screen of the stack. */
    gestureEnabled?: boolean
    /** The icon of the tab that holds the stack points new members to their first challenge. */
    withChallengeTooltip?: boolean
  }
  /** In the order in which a flow passes them. What exists on one system only is false elsewhere. */
  screens: (StackScreenNode | StackNavigatorNode | false)[]
}

/** What a navigator or tab holds on this system; nothing for a single screen. */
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

/** Holds the edition's tree. Only the root component calls this, before anything is drawn. */
export const setNavigator = (tree: EditionNavigator) => {
  navigator = tree
}

/** An empty record until the root component has drawn. */
export const getNavigator = () => navigator

/** Whether a navigator at the root of the edition's tree holds that screen or tab. */
export const treeHolds = (outer: RouteKey, inner: RouteKey | ScreenKey) =>
  (navigator.screens ?? [])
    .filter(({ name }) => name === outer)
    .flatMap(getInnerNodes)
    .some(({ name }) => name === inner)
