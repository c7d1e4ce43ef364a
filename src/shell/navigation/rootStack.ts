import { ScreenNames, type ScreenName } from '@/config/routes'
import type { ScreenNavigation } from './screenProps'

// How a flow leaves the root stack. None of these makes a second MAIN or ONBOARDING.

type Navigation = Pick<ScreenNavigation, 'dispatch' | 'getParent' | 'getState'>

interface RootRoute {
  name: string
  state?: object
}

export const areTabsOpen = (navigation: Navigation) =>
  rootOf(navigation).getState().routeNames.includes(ScreenNames.MAIN)

/** Back to the tabs as they were. All that lay over them goes; `above` may take its place. */
export const returnToTabs = (navigation: Navigation, above?: ScreenName) => {
  const isKnown = above && rootOf(navigation).getState().routeNames.includes(above)
  const tabs = existing(navigation, ScreenNames.MAIN)
  resetRoot(navigation, isKnown ? [tabs, { name: above }] : [tabs])
}

/** For a screen that a link has opened alone: the home tab loads what the other tabs depend on. */
export const layTabsBeneath = (navigation: Navigation) => {
  const { routes } = rootOf(navigation).getState()
  if (routes.some(({ name }) => name === ScreenNames.MAIN)) return
  resetRoot(navigation, [{ name: ScreenNames.MAIN }, ...routes])
}

/** New tabs, which load everything again. */
export const restartTabs = (navigation: Navigation) =>
  resetRoot(navigation, [{ name: ScreenNames.MAIN }])

/**
 * The onboarding where it stood, or at the given step. It stands alone: whatever lay beneath it would
 * show in place of the tabs when it ends.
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
  // A whole state counts at once, so that the caller can go on from it.
  const payload = { ...root.getState(), index: routes.length - 1, routes }
  root.dispatch({ type: 'RESET', payload })
}

const rootOf = (navigation: Navigation): Navigation => {
  const parent = navigation.getParent<Navigation | undefined>()
  return parent ? rootOf(parent) : navigation
}
