import { useNavigation } from '@react-navigation/native'
import type { ReactNode } from 'react'
import type { Challenge } from '@/engine/utils/records'
import { LoadState } from '@/shell/kit/LoadState/LoadState'
import { useGiveWay, type ScreenNavigation } from '@/shell/navigation'
import { useOpenedChallenge } from '@/state/challenge'

interface OpenedChallengeGateProps {
  /** Of the header that stands in. */
  title?: string
  children: (challenge: Challenge, isFetchedBack: boolean) => ReactNode
}

/**
 * Around a screen that is opened from a challenge's page. Its content is mounted only while the store
 * holds that challenge. Opened without one, the screen gives way to the list of challenges.
 */
export const OpenedChallengeGate = ({ children, title }: OpenedChallengeGateProps) => {
  const navigation = useNavigation<ScreenNavigation>()
  const { challenge, hasFailed, id, retry, wasLost } = useOpenedChallenge()
  useGiveWay(!id, () => returnToList(navigation))
  if (challenge) return children(challenge, wasLost)
  return <LoadState hasFailed={Boolean(id) && hasFailed} onRetry={retry} title={title} withBack />
}

type Navigation = Pick<ScreenNavigation, 'dispatch' | 'getState'>

/** Empties the stack of the challenges tab down to its list, which a link may have left out. */
export const returnToList = (navigation: Navigation) => {
  const state = navigation.getState()
  const [name] = state.routeNames
  const list = state.routes.find(route => route.name === name) ?? { name }
  navigation.dispatch({ type: 'RESET', payload: { ...state, index: 0, routes: [list] } })
}

/** For a screen that a link has opened alone: the system's own way back then leads to the list too. */
export const layListBeneath = (navigation: Navigation) => {
  const state = navigation.getState()
  const [name] = state.routeNames
  if (state.routes.length > 1) return
  const routes = [{ name }, ...state.routes]
  navigation.dispatch({ type: 'RESET', payload: { ...state, index: 1, routes } })
}
