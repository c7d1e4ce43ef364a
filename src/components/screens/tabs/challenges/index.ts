/**
 * The parts of the challenge screens that the home tab, the profile, the checkout, instant wins and
 * sharing use.
 */
export { ChallengeCartridgePlaceholders } from './cards/ChallengeCartridgePlaceholders'
export { RegisteredChallengeCartridge } from './cards/RegisteredChallengeCartridge'
export { OpenedChallengeGate } from './OpenedChallengeGate'
export { ChallengeBadgeImage } from './page/ChallengeBadgeImage'
export { ChallengePaddingContainer } from './page/containers'
export { DescriptionSection } from './page/DescriptionSection'
export { filterSocialMethods, getChallengeShareUrl } from './page/sharing'
export { RaceButtonContainer } from './race/RaceButtonContainer'
export { RankIcon } from './race/raceButtons'
export { RaceFinisherResultText } from './race/RaceFinisherResultText'
export { getRaceQuery, readCategoryStanding, toRaceResult, type RaceResult } from './race/raceReads'
export { MISSING, formatChrono } from './race/raceTexts'
export { describeRegistrationError } from './registration/describeRegistrationError'
export {
  BadgeContainer,
  ButtonContainer,
  buttonStyle,
  HALF_BADGE,
  InfoContainer,
} from './registration/modalParts'
export { RegistrationPrice } from './registration/RegistrationPrice'
export { getTimeLeftText } from './timeLeft'
export { useOpenChallenge } from './useOpenChallenge'
