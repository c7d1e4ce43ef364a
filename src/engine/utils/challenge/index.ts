import { getLiteralProgression } from '../display/progression'
import {
  getChallengeConditions,
  getSingleCondition,
  hasMultipleConditions,
  shouldDisplayLiteralProgression,
} from './conditions'
import { asDistance, numberFormat } from './distance'
import {
  getChallengeSlugIdentifier,
  isApplicableToGeneralRanking,
  isCharity,
  isGroupChallenge,
  isInfinite,
  isInstantWin,
  isPaidRegistration,
  isRaceChallenge,
  isTeamChallenge,
  isUserLeaderOfGroup,
} from './kinds'
import { getLiteralObjective } from './objective'
import { getChallengeProgression, getUserLiteralProgression } from './progress'
import { getChallengeRegisterParams } from './registration'
import {
  getChallengeState,
  getChallengeTimeframeStatus,
  getHasSeenInstantWin,
  isCurrentUserRegistered,
  isFinisher,
} from './state'
import { getChallengeStats } from './stats'
import { getChallengeTimeframeData, getChallengeTimeframeLiteral } from './timeframe'
import { formatSuccessActivities } from './totals'

export * from './kinds'
export { getChallengeProgression } from './progress'
export { getChallengeRegisterParams } from './registration'
export {
  getChallengeState,
  getChallengeTimeframeStatus,
  getHasSeenInstantWin,
  isCurrentUserRegistered,
  isFinisher,
} from './state'
export { getChallengeStats } from './stats'

export const challengeUtils = {
  asDistance,
  formatSuccessActivities,
  getChallengeConditions,
  getChallengeProgression,
  getChallengeRegisterParams,
  getChallengeSlugIdentifier,
  getChallengeState,
  getChallengeStats,
  getChallengeTimeframeData,
  getChallengeTimeframeLiteral,
  getChallengeTimeframeStatus,
  getHasSeenInstantWin,
  getLiteralObjective,
  getLiteralProgression,
  getSingleCondition,
  getUserLiteralProgression,
  hasMultipleConditions,
  isApplicableToGeneralRanking,
  isCharity,
  isCurrentUserRegistered,
  isFinisher,
  isGroupChallenge,
  isInfinite,
  isInstantWin,
  isPaidRegistration,
  isRaceChallenge,
  isTeamChallenge,
  isUserLeaderOfGroup,
  numberFormat,
  shouldDisplayLiteralProgression,
}
