import type { ParamListBase } from '@react-navigation/native'
import type { StackNavigationProp } from '@react-navigation/stack'
import type { ComponentType } from 'react'
import type { ScreenName } from '@/config/routes'
import type { RouteParams } from './routeParams'

/**
 * The props that React Navigation passes to a screen: `ScreenProps<typeof ScreenNames.PROFILE>`.
 */
export interface ScreenProps<Name extends ScreenName> {
  navigation: ScreenNavigation<Name>
  route: ScreenRoute<Name>
}

export interface ScreenRoute<Name extends ScreenName> {
  key: string
  name: Name
  /** A link may leave out any param, and delivers the others as strings: see `readParams`. */
  params?: Partial<RouteParams[Name]>
}

/**
 * The `navigation` of a screen in a stack, limited to known routes. Components below a screen get
 * it from `useNavigation<ScreenNavigation>()`.
 */
export interface ScreenNavigation<Name extends ScreenName = ScreenName> extends Omit<
  StackNavigationProp<ParamListBase>,
  'navigate' | 'popTo' | 'push' | 'replace' | 'setParams'
> {
  navigate: ToRoute<[options?: { merge?: boolean; pop?: boolean }]>
  popTo: ToRoute<[options?: { merge?: boolean }]>
  push: ToRoute
  replace: ToRoute
  setParams: (params: Partial<RouteParams[Name]>) => void
}

export type ToRoute<Rest extends unknown[] = []> = <Name extends ScreenName>(
  name: Name,
  params?: RouteParams[Name],
  ...rest: Rest
) => void

/**
 * Returns the record that a screen's module exports. React Navigation passes only `ScreenProps`, so
 * a prop that no wrapper provides is a type error here.
 */
export const defineScreen = <Name extends ScreenName>(
  name: Name,
  component: ComponentType<ScreenProps<NoInfer<Name>>>,
) => ({ name, component })
