import { useNavigation } from '@react-navigation/native'
import type { ReactNode } from 'react'
import type { Challenge } from '@/engine/utils/records'
import { LoadState } from '@/shell/kit/LoadState/LoadState'
import { useGiveWay, type ScreenNavigation } from '@/shell/navigation'
import { useOpenedChallenge } from '@/state/challenge'

interface OpenedChallengeGateProps {
  /** The title of the header that is shown until the challenge is loaded. */
  title?: string
  children: (challenge: Challenge, isFetchedBack: boolean) => ReactNode
}

/**
 * Wraps a screen that is opened from a challenge's page. Its content is mounted only while the
 * store contains that challenge. A screen that is opened without a challenge returns to the list of
 * challenges.
 */
export const OpenedChallengeGate = ({ children, title }: OpenedChallengeGateProps) => {
  const navigation = useNavigation<ScreenNavigation>()
  const { challenge, hasFailed, id, retry, wasLost } = useOpenedChallenge()
  useGiveWay(!id, () => returnToList(navigation))
  if (challenge) return children(challenge, wasLost)
  return <LoadState hasFailed={Boolean(id) && hasFailed} onRetry={retry} title={title} withBack />
}

type Navigation = Pick<ScreenNavigation, 'dispatch' | 'getState'>

/** Resets the challenges tab to its list, which a link may have left out of the stack. */
export const returnToList = (navigation: Navigation) => {
  const state = navigation.getState()
  const [name] = state.routeNames
  const list = state.routes.find(route => route.name === name) ?? { name }
  navigation.dispatch({ type: 'RESET', payload: { ...state, index: 0, routes: [list] } })
}

/**
 * Adds the list beneath a screen that a link has opened alone, so that the system's back button and
 * gesture lead there.
 */
export const layListBeneath = (navigation: Navigation) => {
  const state = navigation.getState()
  const [name] = state.routeNames
  if (state.routes.length > 1) return
  const routes = [{ name }, ...state.routes]
  navigation.dispatch({ type: 'RESET', payload: { ...state, index: 1, routes } })
}
