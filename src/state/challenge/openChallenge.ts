import {
  challengeActions,
  challengeSelectors,
  userChallengesActions,
  userChallengesSelectors,
} from '@/engine/store'
import type { Challenge } from '@/engine/utils/records'
import { getAppLanguage, getSupportedLanguagesDefault } from '@/i18n'
import { getStoreClientId } from '../appStore/selectors'
import type { AppThunk, RootState } from '../getQelStore'
import { getConnectedUser } from '../users/selectors'

/** Checks the id and the slug, since links may contain either. */
export const isChallengeOf = (
  challenge: Challenge | null | undefined,
  id: string | null | undefined,
) => Boolean(id) && (challenge?._id === id || challenge?.slug === id)

/**
 * Returns the store's challenge if it has this id and no other challenge has been requested since.
 */
export const getOwnChallenge = (state: RootState, id: string | undefined) => {
  const challenge = challengeSelectors.getChallengeDetailsDataSelector(state)
  const requestedId = challengeSelectors.getRequestedChallengeIdSelector(state)
  return isChallengeOf(challenge, id) && isChallengeOf(challenge, requestedId) ? challenge : null
}

/**
 * Whether any screen has registered the member since this challenge was opened. The challenge
 * itself does not say so if its reload has failed.
 */
export const hasRegisteredFor = (state: RootState, id: string) =>
  Boolean(
    getOwnChallenge(state, id) &&
    userChallengesSelectors.getUserRegistrationSelector(state)?.success,
  )

/** Returns the client, the member and the languages for requests about a challenge. */
export const getAsker = (state: RootState) => ({
  clientId: getStoreClientId(state) ?? '',
  userId: getConnectedUser(state)._id ?? '',
  language: getAppLanguage(state) ?? undefined,
  defaultLanguage: getSupportedLanguagesDefault(state),
})

/**
 * Loads the challenge first, since requesting another challenge cancels all requests of the
 * previous one.
 */
export const loadChallengeAndParticipation =
  (challengeId: string): AppThunk =>
  (dispatch, getState) => {
    const { clientId, userId, language, defaultLanguage } = getAsker(getState())
    dispatch(challengeActions.loadChallenge({ challengeId, clientId, language, defaultLanguage }))
    dispatch(userChallengesActions.loadUserChallenge({ challengeId, clientId, userId }))
  }
