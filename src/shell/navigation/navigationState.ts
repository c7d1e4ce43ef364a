import { getFocusedRouteNameFromRoute, type RouteProp } from '@react-navigation/native'
import { ScreenNames, type ScreenName } from '@/config/routes'

/** What these functions read of the navigation kit's state. */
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

/** -1 for a route that the navigator does not declare. */
export const getCurrentScreenIndexFromState = (state: State | undefined, routeName: string) =>
  state?.routeNames?.indexOf(routeName) ?? -1

/** The step after this one: flows pass their screens in the order in which these are declared. */
export const getNextScreenFromState = (state: State | undefined, routeName: string) =>
  state?.routeNames?.[getCurrentScreenIndexFromState(state, routeName) + 1] as
    ScreenName | undefined

export const getPreviousScreenFromState = (state: State | undefined, routeName: string) =>
  state?.routeNames?.[getCurrentScreenIndexFromState(state, routeName) - 1] as
    ScreenName | undefined

export const getFirstScreenOfAStack = (state: State | undefined) =>
  state?.routeNames?.[0] as ScreenName | undefined

/** The innermost route that is shown. */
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
 * What back buttons do. A screen that a link has opened as the only one of its stack goes to the
 * stack's first screen: callers name that one only while the current screen has none below it.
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

/** Whether the member sees the tab bar, with nothing over it. */
export const isTabBarInSight = (state: StateWithRoutes | undefined) =>
  routesWithTabBar.includes((state && getActiveScreen(state)?.name) ?? '')

/** Whether the tab bar shows under what the given tab shows. */
export const isTabBarVisible = (route: Partial<RouteProp<Record<string, object | undefined>>>) =>
  routesWithTabBar.includes(getFocusedRouteNameFromRoute(route) ?? ScreenNames.TAB_DASHBOARD)
