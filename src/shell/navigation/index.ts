// `AppNavigationContainer` is not exported here, since it loads the screens, which import this
// index.
export { filterNavigatorScreensFromUser } from './memberScreens'
export {
  getActiveScreen,
  getCurrentScreenIndexFromState,
  getFirstScreenOfAStack,
  getNextScreenFromState,
  getPreviousScreenFromState,
  isTabBarVisible,
  onGoBack,
} from './navigationState'
export { isFlagSet, readParams } from './readParams'
export {
  areTabsOpen,
  layTabsBeneath,
  restartTabs,
  returnToOnboarding,
  returnToTabs,
} from './rootStack'
export type { RouteParams } from './routeParams'
export {
  defineScreen,
  type ScreenNavigation,
  type ScreenProps,
  type ScreenRoute,
} from './screenProps'
export {
  getInnerNodes,
  getNavigator,
  setNavigator,
  STACK_NAVIGATOR,
  STACK_SCREEN,
  TAB_NAVIGATOR,
  TAB_SCREEN,
  treeHolds,
  type EditionNavigator,
  type NavigatorNode,
  type RouteKey,
  type ScreenKey,
  type StackNavigatorNode,
  type StackScreenNode,
  type StackSpec,
  type TabNavigatorNode,
  type TabScreenNode,
} from './tree'
export { useGiveWay } from './useGiveWay'
export { useHasScreen, useOpenScreen } from './useOpenScreen'
export { useSecondsInView } from './useSecondsInView'
export { useIsKept, useStayWhile } from './useStayWhile'
export { useWayBack } from './useWayBack'
