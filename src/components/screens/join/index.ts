/** The part of the join screens that the onboarding uses. */
export { useJoinAttempt } from './parts/useJoinAttempt'
