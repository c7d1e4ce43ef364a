import { CHARITY, RACE, Registration, TEAM_CHALLENGE } from '../constants/challenge'
import type { Challenge, ChallengeRegistration, Group, User } from '../records'

type Maybe<T> = T | null | undefined

export const isRaceChallenge = (challenge: Maybe<Pick<Challenge, 'challengeType'>>) =>
  challenge?.challengeType === RACE

export const isCharity = (challenge: Maybe<Pick<Challenge, 'challengeType'>>) =>
  challenge?.challengeType === CHARITY

export const isTeamChallenge = (challenge: Maybe<Pick<Challenge, 'challengeType'>>) =>
  challenge?.challengeType === TEAM_CHALLENGE

/** A draw: a member who finishes the challenge wins or loses at once, and may start again. */
export const isInstantWin = (challenge: Maybe<Pick<Challenge, 'registration' | 'tags'>>) =>
  Boolean(
    challenge?.registration?.canBeRestarted &&
    challenge.registration.user &&
    challenge.tags?.includes('instantWin'),
  )

/** Whether groups enter the challenge, not members. */
export const isGroupChallenge = (challenge: Maybe<Pick<Challenge, 'registration'>>) =>
  Boolean(challenge?.registration?.group)

export const isInfinite = (challenge: Maybe<Pick<Challenge, 'conditions'>>) =>
  Boolean(challenge?.conditions?.noObjective)

export const isApplicableToGeneralRanking = (challenge: Maybe<Pick<Challenge, 'leaderboard'>>) =>
  Boolean(challenge?.leaderboard?.isApplicableToGeneralRanking)

export const isPaidRegistration = (registration: Maybe<ChallengeRegistration>) =>
  registration?.restrictionConfig?.method === Registration.PAID

export const isUserLeaderOfGroup = (
  group: Maybe<Pick<Group, 'members'>>,
  user: Maybe<Partial<Pick<User, '_id'>>>,
) => {
  const leader = group?.members?.find(({ rank }) => rank === 'leader')
  return Boolean(leader && user && leader._id === user._id)
}

export const getChallengeSlugIdentifier = ({ slug, _id }: Pick<Challenge, 'slug' | '_id'>) =>
  slug || _id
