import { createBottomTabNavigator } from '@react-navigation/bottom-tabs'
import { getFocusedRouteNameFromRoute } from '@react-navigation/native'
import { memo, useContext, useMemo, type ReactNode } from 'react'
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context'
import { useSelector } from 'react-redux'
import { ScreenNames } from '@/config/routes'
import { useTranslation } from '@/i18n'
import { AppContext } from '@/shell/contexts'
import { ScreenRegistry } from '@/shell/screenRegistry'
import { getHasLiteFeatures } from '@/state'
import { useTheme, useThemeContext, withPackagedFont } from '@/theme'
import { getTabIcon } from './getTabIcon'
import { isTabBarVisible } from './navigationState'
import { NestedStack } from './NestedStack'
import { getRoute, isBuildable, warnOnce } from './registered'
import { TabBarLoads } from './TabBarLoads'
import { findTabIcon } from './tabIcons'
import type { TabNavigatorNode, TabScreenNode } from './tree'

const Tab = createBottomTabNavigator()

/** The main tabs. */
export const Tabs = memo(({ spec }: { spec: TabNavigatorNode['navigator'] }) => {
  const { colors, fontBold } = useTheme()
  const { isDark } = useThemeContext()
  const barStyle = useBarStyle()
  const hasLiteFeatures = useSelector(getHasLiteFeatures)
  const t = useTranslation()
  // Without collections, the explorer tab starts with the plain list of articles. It keeps the tab
  // bar, since it has no other way out.
  const hasCollection = useContext(AppContext)?.hasCollection
  const isPlainList = (route: TabRoute) =>
    !hasCollection && getFocusedRouteNameFromRoute(route) === ScreenNames.ARTICLES_LIST

  const { initialRootName, screenOptions } = spec.navigatorOptions
  const namedColors = colors as Record<string, string | undefined>
  const activeColor = namedColors[screenOptions.tabBarActiveTintColor]

  const tabRoute = (node: TabScreenNode) => {
    const { component, icon, lite } = node
    const stack = 'navigator' in component ? component.navigator : undefined
    const liteForm = stack && hasLiteFeatures ? lite : undefined
    const Icon = findTabIcon(icon.type)
    if (!Icon) warnOnce(icon.type)
    // The lite version of a tab never has the tab bar. `isTabBarVisible` returns true for any stack
    // that has not been shown yet, so it cannot decide this.
    const hasBar = (route: TabRoute) => !liteForm && (isTabBarVisible(route) || isPlainList(route))
    const common = {
      name: getRoute(node.name),
      layout: ({ route, children }: { route: TabRoute; children: ReactNode }) => (
        <TabRoom isAboveBar={hasBar(route)}>{children}</TabRoom>
      ),
      options: ({ route }: { route: TabRoute }) => ({
        tabBarStyle: {
          ...barStyle,
          display: hasBar(route) ? ('flex' as const) : ('none' as const),
        },
        tabBarLabel: t(liteForm?.label ?? node.label),
        tabBarIcon: ({ color, focused }: { color: string; focused: boolean }) =>
          getTabIcon({
            badgeCount: icon.badgeCount,
            icon: Icon,
            color,
            // React Navigation renders two icons for each tab, one for either state. One tooltip is
            // enough.
            withChallengeTooltip: !focused && stack?.navigatorOptions.withChallengeTooltip,
          }),
      }),
    }
    if (!('navigator' in component)) {
      return (
        <Tab.Screen
          key={node.name}
          {...common}
          initialParams={component.props}
          getComponent={() => ScreenRegistry[component.name] as never}
        />
      )
    }
    const { navigatorOptions, screens } = component.navigator
    return (
      <Tab.Screen key={node.name} {...common}>
        {() => <NestedStack options={navigatorOptions} screens={liteForm?.screens ?? screens} />}
      </Tab.Screen>
    )
  }
  return (
    <Tab.Navigator
      // By default, the back button leads to the leftmost tab instead of the initial one.
      backBehavior="initialRoute"
      initialRouteName={initialRootName && getRoute(initialRootName)}
      layout={({ children, state }) => (
        <>
          {children}
          <TabBarLoads shownTab={state.routes[state.index]?.name} />
        </>
      )}
      screenOptions={{
        headerShown: false,
        tabBarActiveTintColor: (isDark && colors.darkPrimary) || activeColor,
        tabBarInactiveTintColor: namedColors[screenOptions.tabBarInactiveTintColor],
        tabBarItemStyle: { height: 55 },
        // On tablets the labels would otherwise be beside the icons and overlap them.
        tabBarLabelPosition: 'below-icon',
        tabBarLabelStyle: {
          ...withPackagedFont({ ...fontBold, fontSize: 10 }),
          // Uses the padding that React Navigation leaves at the sides, so that long labels fit on
          // narrow phones.
          marginHorizontal: -5,
          maxWidth: '120%',
        },
      }}
    >
      {spec.screens.filter(isBuildable).map(tabRoute)}
    </Tab.Navigator>
  )
})
Tabs.displayName = 'Tabs'

const useBarStyle = () => {
  const { tabBar } = useTheme()
  const { bottom } = useSafeAreaInsets()
  const { shadowColor, shadowOpacity: _, shadowRadius, ...bar } = tabBar(bottom)
  return {
    ...bar,
    // React Navigation puts the tabs into a row of their own, which has to fill the bar.
    alignItems: 'stretch' as const,
    // `boxShadow` is the only kind of shadow that looks the same on all systems.
    boxShadow: `0 0 ${shadowRadius}px ${shadowColor}`,
    elevation: 0,
  }
}

type TabRoute = Parameters<typeof isTabBarVisible>[0]

/** Removes the bottom inset for screens above the tab bar, which already includes it. */
const TabRoom = ({ isAboveBar, children }: { isAboveBar: boolean; children: ReactNode }) => {
  const insets = useSafeAreaInsets()
  const room = useMemo(() => (isAboveBar ? { ...insets, bottom: 0 } : insets), [insets, isAboveBar])
  return <SafeAreaInsetsContext.Provider value={room}>{children}</SafeAreaInsetsContext.Provider>
}
