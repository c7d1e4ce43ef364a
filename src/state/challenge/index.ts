export { getOwnChallenge, isChallengeOf } from './openChallenge'
export {
  useGetChallengeMixpanelProps,
  type ChallengeProperties,
} from './useGetChallengeMixpanelProps'
export type { RegistrationError } from './runRegistration'
export { useChallengeList, type ChallengeList, type ChallengeListName } from './useChallengeList'
export { getOpenChallengeId, useOpenedChallenge } from './useOpenedChallenge'
export { useOwnChallenge } from './useOwnChallenge'
export { useRegistration, type RegistrationOptions } from './useRegistration'
