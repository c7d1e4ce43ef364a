/** What the onboarding takes from the pages on which members join a group. */
export { JoinPage } from './parts/JoinPage'
export { useJoinAttempt } from './parts/useJoinAttempt'
