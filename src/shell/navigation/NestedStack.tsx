import type { EventArg, NavigationAction, ParamListBase } from '@react-navigation/native'
import { createStackNavigator, type StackNavigationProp } from '@react-navigation/stack'
import { memo, type ComponentType } from 'react'
import type { ViewStyle } from 'react-native'
import { isLeftByBrowser } from '@/device/pageAddress'
import { getRoute, getScreen, isBuildable } from './registered'
import {
  STACK_NAVIGATOR,
  type StackNavigatorNode,
  type StackScreenNode,
  type StackSpec,
} from './tree'

export const Stack = createStackNavigator()

/**
 * In a browser, React Navigation lets cards grow with their content and expects the page to scroll.
 * This style limits them to the height of the window, since the screens here scroll themselves.
 */
export const windowHigh: ViewStyle = { flex: 1 }

interface NestedStackProps {
  options: StackSpec['navigatorOptions']
  screens: StackSpec['screens']
}

/** A stack of screens that is itself one route of the navigator around it. */
export const NestedStack = memo(({ options, screens }: NestedStackProps) => {
  const { gestureEnabled, screenOptions } = options
  return (
    <Stack.Navigator
      screenListeners={leaveWithBrowser}
      screenOptions={{
        gestureEnabled,
        ...screenOptions,
        cardStyle: [windowHigh, screenOptions?.cardStyle],
      }}
    >
      {screens.filter(isBuildable).map(stackRoute)}
    </Stack.Navigator>
  )
})
NestedStack.displayName = 'NestedStack'

/**
 * Makes the browser's back button return to the tab from which a screen was opened. Otherwise it
 * would show the first screen of this stack, which was put below the opened one.
 */
const leaveWithBrowser = ({ navigation }: { navigation: StackNavigationProp<ParamListBase> }) => ({
  beforeRemove: (event: EventArg<'beforeRemove', true, { action: NavigationAction }>) => {
    const tabs = navigation.getParent()
    const state = tabs?.getState()
    if (state?.type !== 'tab' || event.data.action.type !== 'GO_BACK') return
    if (!isLeftByBrowser(state.routes[state.index]?.name ?? '')) return
    event.preventDefault()
    navigation.popToTop()
    // A screen that has taken over the way back is still open.
    if (navigation.getState().index === 0) tabs?.goBack()
  },
})

/**
 * Returns the route of a screen or stack. Its component is the same at every render, so that a new
 * theme or member record never remounts an open screen.
 */
export const stackRoute = (node: StackScreenNode | StackNavigatorNode) => {
  if (node.type === STACK_NAVIGATOR) {
    const { navigatorOptions, screens } = node.navigator
    return (
      <Stack.Screen key={node.name} name={getRoute(node.name)} options={node.options}>
        {() => <NestedStack options={navigatorOptions} screens={screens} />}
      </Stack.Screen>
    )
  }
  const screen = getScreen(node.name)
  return (
    <Stack.Screen
      key={node.name}
      name={screen.name}
      options={node.options}
      initialParams={node.props}
      getComponent={() => screen.component as ComponentType}
    />
  )
}
