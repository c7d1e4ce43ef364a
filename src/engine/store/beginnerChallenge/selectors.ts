import type { BeginnerChallengeState } from './reducer'

interface State {
  beginnerChallenge: BeginnerChallengeState
}

export const beginnerChallengeDataSelector = ({ beginnerChallenge }: State) =>
  beginnerChallenge?.data
export const shouldDisplayBeginnerTooltipSelector = ({ beginnerChallenge }: State) =>
  beginnerChallenge?.shouldDisplayBeginnerTooltip
export const shouldFetchBeginnerChallengeSelector = ({ beginnerChallenge }: State) =>
  beginnerChallenge?.shouldFetchBeginnerChallenge
/** Whether a check or a clearing has set both flags. */
export const hasBeginnerChallengeBeenInitSelector = (state: State) =>
  (shouldDisplayBeginnerTooltipSelector(state) ?? null) !== null &&
  (shouldFetchBeginnerChallengeSelector(state) ?? null) !== null

export const beginnerChallengeSelectors = {
  beginnerChallengeDataSelector,
  shouldDisplayBeginnerTooltipSelector,
  shouldFetchBeginnerChallengeSelector,
  hasBeginnerChallengeBeenInitSelector,
}
