import { useIsFocused, useNavigation, useRoute } from '@react-navigation/native'
import { useEffect, useRef, useState } from 'react'
import type { ScreenName } from '@/config/routes'
import {
  getFirstScreenOfAStack,
  getNextScreenFromState,
  returnToOnboarding,
  useGiveWay,
  type ScreenNavigation,
} from '@/shell/navigation'
import { getHasGroupRestriction, updateUserMeta, useQelStore, userHasGroup } from '@/state'
import { useIsMounted } from '@/utils/hooks'

interface Way {
  /** Tracks and saves what the step has asked. Runs only if the step does go on. */
  first?: () => void
  /** The next step, in place of the one that the stack declares. */
  to?: ScreenName
  /** Removes this step from the history, so that going back skips it. */
  replace?: boolean
  /** Another step to remove from the history. */
  alsoReplace?: ScreenName
}

/**
 * Returns a function that opens the next step, or ends the onboarding after the last one. It works
 * once each time that the step is focused. While another screen covers the step, it waits.
 */
export const useOnboardingStep = () => {
  const navigation = useNavigation<ScreenNavigation>()
  const route = useRoute()
  const store = useQelStore()
  const isFocused = useIsFocused()
  const hasLeft = useRef(false)
  const isMounted = useIsMounted()
  const [waiting, setWaiting] = useState<Way>()
  useEffect(() => {
    if (isFocused) hasLeft.current = false
  }, [isFocused])

  const end = () => {
    const state = store.getState()
    store.dispatch(updateUserMeta({ onboardedAtApp: new Date().toISOString() }))
    if (getHasGroupRestriction(state) && !userHasGroup(state)) {
      returnToOnboarding(navigation, getFirstScreenOfAStack(navigation.getState()))
    }
  }

  const goOn = (way: Way = {}) => {
    if (hasLeft.current || !isMounted()) return
    if (!navigation.isFocused()) return setWaiting(way)
    hasLeft.current = true
    setWaiting(undefined)
    way.first?.()
    const state = navigation.getState()
    const next =
      way.to && state.routeNames.includes(way.to)
        ? way.to
        : getNextScreenFromState(state, route.name)
    if (!next) return end()
    if (!way.replace) return navigation.navigate(next)
    const beneath = state.routes.filter(
      ({ name }) => name !== route.name && name !== way.alsoReplace,
    )
    const routes = [...beneath, { name: next }]
    navigation.dispatch({ type: 'RESET', payload: { ...state, index: beneath.length, routes } })
  }
  useGiveWay(Boolean(waiting), () => goOn(waiting))
  return goOn
}
