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
/** Whether both flags are set, by a check or by `clearBeginnerChallenge`. */
export const hasBeginnerChallengeBeenInitSelector = (state: State) =>
  (shouldDisplayBeginnerTooltipSelector(state) ?? null) !== null &&
  (shouldFetchBeginnerChallengeSelector(state) ?? null) !== null

export const beginnerChallengeSelectors = {
  beginnerChallengeDataSelector,
  shouldDisplayBeginnerTooltipSelector,
  shouldFetchBeginnerChallengeSelector,
  hasBeginnerChallengeBeenInitSelector,
}
