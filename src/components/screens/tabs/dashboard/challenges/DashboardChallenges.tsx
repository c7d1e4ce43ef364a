import { useSelector } from 'react-redux'
import { getClientFeatures, getClientMetadata, type RootState } from '@/state'
import { useChallengeList } from '@/state/challenge'
import { EnrollBanner } from './EnrollBanner'
import { HighlightedChallenge } from './HighlightedChallenge'
import { OnGoingChallenges } from './OnGoingChallenges'

export const DashboardChallenges = () => {
  const { data: challenges, hasFailed, retry } = useChallengeList('registeredCurrentChallenges')
  const isBeginner = useSelector(hasBeginnerChallengeAhead)
  return (
    <>
      {!isBeginner && <HighlightedChallenge />}
      {!isBeginner && <EnrollBanner challenges={challenges} />}
      <OnGoingChallenges challenges={challenges} hasFailed={hasFailed} onRetry={retry} />
    </>
  )
}

const hasBeginnerChallengeAhead = (state: RootState) =>
  Boolean(getClientFeatures(state).beginnerChallenge?.isEnabled) &&
  !getClientMetadata(state)?.onboardedAtChallenge
