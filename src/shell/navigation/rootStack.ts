import { ScreenNames, type ScreenName } from '@/config/routes'
import type { ScreenNavigation } from './screenProps'

// These functions change the root stack at the end of a flow. None of them adds a second MAIN or
// ONBOARDING.

type Navigation = Pick<ScreenNavigation, 'dispatch' | 'getParent' | 'getState'>

interface RootRoute {
  name: string
  state?: object
}

export const areTabsOpen = (navigation: Navigation) =>
  rootOf(navigation).getState().routeNames.includes(ScreenNames.MAIN)

/**
 * Returns to the tabs in their present state and closes all screens above them. `above` is opened
 * there if the root stack has that screen.
 */
export const returnToTabs = (navigation: Navigation, above?: ScreenName) => {
  const isKnown = above && rootOf(navigation).getState().routeNames.includes(above)
  const tabs = existing(navigation, ScreenNames.MAIN)
  resetRoot(navigation, isKnown ? [tabs, { name: above }] : [tabs])
}

/**
 * Puts the tabs below a screen that a link has opened alone, since the home tab loads data that the
 * other tabs need.
 */
export const layTabsBeneath = (navigation: Navigation) => {
  const { routes } = rootOf(navigation).getState()
  if (routes.some(({ name }) => name === ScreenNames.MAIN)) return
  resetRoot(navigation, [{ name: ScreenNames.MAIN }, ...routes])
}

/** Replaces everything with new tabs, which load their data again. */
export const restartTabs = (navigation: Navigation) =>
  resetRoot(navigation, [{ name: ScreenNames.MAIN }])

/**
 * Returns to the onboarding, at the given step or in its present state. It becomes the only route,
 * since any route below it would be shown instead of the tabs when it ends.
 */
export const returnToOnboarding = (navigation: Navigation, step?: ScreenName) =>
  resetRoot(navigation, [
    step
      ? { name: ScreenNames.ONBOARDING, state: { routes: [{ name: step }] } }
      : existing(navigation, ScreenNames.ONBOARDING),
  ])

const existing = (navigation: Navigation, name: ScreenName): RootRoute =>
  rootOf(navigation)
    .getState()
    .routes.find(route => route.name === name) ?? { name }

const resetRoot = (navigation: Navigation, routes: RootRoute[]) => {
  const root = rootOf(navigation)
  // A complete state takes effect at once, so that the caller can navigate on from it.
  const payload = { ...root.getState(), index: routes.length - 1, routes }
  root.dispatch({ type: 'RESET', payload })
}

const rootOf = (navigation: Navigation): Navigation => {
  const parent = navigation.getParent<Navigation | undefined>()
  return parent ? rootOf(parent) : navigation
}
