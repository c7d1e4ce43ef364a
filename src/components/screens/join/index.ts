/** What the onboarding takes from the pages on which members join a group. */
export { useJoinAttempt } from './parts/useJoinAttempt'
