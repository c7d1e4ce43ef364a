import 'react-native-gesture-handler/jestSetup'
import {
  createNavigationContainerRef,
  NavigationContainer,
  type ParamListBase,
} from '@react-navigation/native'
import { createStackNavigator } from '@react-navigation/stack'
import { configure, render, type RenderResult } from '@testing-library/react-native/pure'
import {
  createContext,
  isValidElement,
  Profiler,
  useContext,
  type ComponentType,
  type ReactElement,
  type ReactNode,
} from 'react'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { Provider } from 'react-redux'
import { ScreenNames } from '@/config/routes'
import { getEditionRecord } from '@/platforms'
import { ContextsProvider, type EditionContexts } from '@/shell/contexts'
import { getQelStore, type QelStore } from '@/state'
import {
  buildComponentTheme,
  ComponentThemeContext,
  getTheme,
  registerTheme,
  ThemeContext,
} from '@/theme'

// Screens wait for real requests, which take more than the usual second on a busy machine.
configure({ asyncUtilTimeout: 20_000 })

interface RenderOptions {
  /** The route's params. */
  params?: object
  /** An empty store by default. `startStore` of `sampleClub.ts` returns one with texts and a member. */
  store?: QelStore
  edition?: string
  /** Replace the edition's contexts. */
  contexts?: EditionContexts
  isDark?: boolean
  /** Set for an element that contains its own navigator. */
  isNavigator?: boolean
}

/**
 * Renders a screen's record, or any element as a screen, within the application's providers. Every
 * other route is an empty screen of the same stack, so `navigation.getCurrentRoute()` returns where
 * a press has led. Text outside a `Text` throws, as it does on a phone.
 */
export const renderScreen = (
  shown: { name: string; component: object } | ReactElement,
  {
    contexts,
    edition = 'fennrow',
    isDark = false,
    isNavigator = false,
    params,
    store = getQelStore(),
  }: RenderOptions = {},
) => {
  // Transitions end by timers, so React must not expect each update within an `act`.
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false })
  const navigation = createNavigationContainerRef<ParamListBase>()
  const assets = getEditionRecord(edition, 'Assets')!
  const defaultContexts = contexts ?? getEditionRecord(edition, 'Contexts')!
  const setMode = (dark: boolean) => {
    registerTheme(getEditionRecord(edition, 'Theme')!, dark)
    return {
      mode: { isDark: dark, setColorScheme: () => {} },
      theme: buildComponentTheme(getTheme(), dark),
    }
  }
  let look = setMode(isDark)

  const { name, component } = isValidElement(shown) ? { name: 'test', component: Element } : shown
  const stack = (
    <Stack.Navigator screenOptions={{ animation: 'none', headerShown: false }}>
      <Stack.Screen name={name} component={component as ComponentType} initialParams={params} />
      {routes
        .filter(route => route !== name)
        .map(route => (
          <Stack.Screen key={route} name={route} component={Empty} />
        ))}
    </Stack.Navigator>
  )
  let view: RenderResult | undefined = undefined
  const checkTexts = () => refuseLooseText(view?.toJSON())
  const surround = (element: ReactNode) => (
    <Provider store={store}>
      <ThemeContext.Provider value={look.mode}>
        <ContextsProvider assets={assets} defaultContexts={defaultContexts}>
          <ComponentThemeContext.Provider value={look.theme}>
            <SafeAreaProvider initialMetrics={phone}>
              <ElementContext.Provider value={element}>
                <NavigationContainer ref={navigation}>
                  <Profiler id="texts" onRender={checkTexts}>
                    {isNavigator ? element : stack}
                  </Profiler>
                </NavigationContainer>
              </ElementContext.Provider>
            </SafeAreaProvider>
          </ComponentThemeContext.Provider>
        </ContextsProvider>
      </ThemeContext.Provider>
    </Provider>
  )
  view = render(surround(isValidElement(shown) ? shown : null))
  checkTexts()
  return {
    navigation,
    store,
    /** Renders another element within the same providers, or in the other mode. */
    redraw: (element: ReactElement, dark = look.mode.isDark) => {
      if (dark !== look.mode.isDark) look = setMode(dark)
      view?.rerender(surround(element))
    },
  }
}

type Drawn = { type: string; children: Drawn[] | null } | string

const refuseLooseText = (drawn: Drawn | Drawn[] | null | undefined, parent = 'root') => {
  for (const node of [drawn ?? []].flat()) {
    if (typeof node !== 'string') refuseLooseText(node.children, node.type)
    else if (!/Text/.test(parent)) {
      throw new Error(`"${node}" stands in a ${parent}: on a phone it must be within a <Text>`)
    }
  }
}

const Stack = createStackNavigator()
const routes = [...new Set<string>(Object.values(ScreenNames))]

const ElementContext = createContext<ReactNode>(null)
const Element = () => useContext(ElementContext)
const Empty = () => null

const phone = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, right: 0, bottom: 34, left: 0 },
}
