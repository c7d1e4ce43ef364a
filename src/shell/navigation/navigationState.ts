import { getFocusedRouteNameFromRoute, type RouteProp } from '@react-navigation/native'
import { ScreenNames, type ScreenName } from '@/config/routes'

/** The part of React Navigation's state that these functions read. */
interface State {
  /** All routes of the navigator, in the order in which the edition declares them. */
  routeNames?: readonly string[]
}

interface StateWithRoutes {
  index?: number
  routes: readonly ActiveRoute[]
}

interface ActiveRoute {
  name: string
  params?: object
  state?: StateWithRoutes
}

/** Returns -1 for a route that the navigator does not declare. */
export const getCurrentScreenIndexFromState = (state: State | undefined, routeName: string) =>
  state?.routeNames?.indexOf(routeName) ?? -1

/** Returns the next step of a flow: the screens of a flow are declared in their order. */
export const getNextScreenFromState = (state: State | undefined, routeName: string) =>
  state?.routeNames?.[getCurrentScreenIndexFromState(state, routeName) + 1] as
    ScreenName | undefined

export const getPreviousScreenFromState = (state: State | undefined, routeName: string) =>
  state?.routeNames?.[getCurrentScreenIndexFromState(state, routeName) - 1] as
    ScreenName | undefined

export const getFirstScreenOfAStack = (state: State | undefined) =>
  state?.routeNames?.[0] as ScreenName | undefined

/** Returns the focused route of the innermost navigator. */
export const getActiveScreen = ({ index, routes }: StateWithRoutes): ActiveRoute | undefined => {
  const route = routes[index ?? routes.length - 1]
  return route?.state ? getActiveScreen(route.state) : route
}

interface BackNavigation {
  canGoBack: () => boolean
  goBack: () => void
  replace: (routeName: ScreenName) => void
}

/**
 * The usual action of back buttons. A link can open a screen as the only one of its stack. Its back
 * button then leads to `firstScreen`, the first screen of that stack, which callers pass only in
 * this case.
 */
export const onGoBack = (
  route: { name: string },
  navigation: BackNavigation,
  firstScreen?: string,
) => {
  if (firstScreen && firstScreen !== route.name) navigation.replace(firstScreen as ScreenName)
  else if (navigation.canGoBack()) navigation.goBack()
  else navigation.replace(ScreenNames.MAIN)
}

const routesWithTabBar: string[] = [
  ScreenNames.CHALLENGES_LIST,
  ScreenNames.CHALLENGES_LIST_FINISHED,
  ScreenNames.CHALLENGES_LIST_REGISTERED_ACTIVE,
  ScreenNames.CHALLENGES_LIST_REGISTERED_FINISHED,
  ScreenNames.EXPLORER_HOME,
  ScreenNames.MORE_MENU,
  ScreenNames.REWARDS_LIST,
  ScreenNames.TAB_DASHBOARD,
  ScreenNames.TEAM_HUB,
]

/** Whether the tab bar is visible and no screen covers it. */
export const isTabBarInSight = (state: StateWithRoutes | undefined) =>
  routesWithTabBar.includes((state && getActiveScreen(state)?.name) ?? '')

/** Whether the tab bar is shown below the current screen of the given tab. */
export const isTabBarVisible = (route: Partial<RouteProp<Record<string, object | undefined>>>) =>
  routesWithTabBar.includes(getFocusedRouteNameFromRoute(route) ?? ScreenNames.TAB_DASHBOARD)
