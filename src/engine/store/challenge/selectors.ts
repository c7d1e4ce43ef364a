import type { ChallengeState } from './reducer'

interface State {
  challenge: ChallengeState
}

const getChallengeDetailsDataSelector = ({ challenge }: State) => challenge?.details?.data

export const challengeSelectors = {
  getChallengeDetailsDataSelector,
  getChallengeDetailsLoadingSelector: ({ challenge }: State) => challenge?.details?.isLoading,
  getChallengeDisplayDataSelector: (state: State) =>
    getChallengeDetailsDataSelector(state)?.display,
  getChallengeStatsDataSelector: ({ challenge }: State) => challenge?.stats?.data,
  getChallengeStatsFailedSelector: ({ challenge }: State) =>
    Boolean(challenge?.stats?.error) && !challenge.stats.isLoading,
  getRequestedChallengeIdSelector: ({ challenge }: State) => challenge?.requestedId,
  getChallengeGroupChallengeDataSelector: (state: State) =>
    getChallengeDetailsDataSelector(state)?.groupChallenge,
}
