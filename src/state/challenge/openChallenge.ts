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

/** Links name a challenge by its id or by its slug. */
export const isChallengeOf = (
  challenge: Challenge | null | undefined,
  id: string | null | undefined,
) => Boolean(id) && (challenge?._id === id || challenge?.slug === id)

/** The held record, if it is that of the id and no other challenge has been asked for since. */
export const getOwnChallenge = (state: RootState, id: string | undefined) => {
  const challenge = challengeSelectors.getChallengeDetailsDataSelector(state)
  const requestedId = challengeSelectors.getRequestedChallengeIdSelector(state)
  return isChallengeOf(challenge, id) && isChallengeOf(challenge, requestedId) ? challenge : null
}

/** By whichever screen, while it has been open. Its record does not say so when its reload has failed. */
export const hasRegisteredFor = (state: RootState, id: string) =>
  Boolean(
    getOwnChallenge(state, id) &&
    userChallengesSelectors.getUserRegistrationSelector(state)?.success,
  )

/** Who asks for a challenge, and in which languages. */
export const getAsker = (state: RootState) => ({
  clientId: getStoreClientId(state) ?? '',
  userId: getConnectedUser(state)._id ?? '',
  language: getAppLanguage(state) ?? undefined,
  defaultLanguage: getSupportedLanguagesDefault(state),
})

/** The challenge goes first: asking for another one drops every request of the last. */
export const loadChallengeAndParticipation =
  (challengeId: string): AppThunk =>
  (dispatch, getState) => {
    const { clientId, userId, language, defaultLanguage } = getAsker(getState())
    dispatch(challengeActions.loadChallenge({ challengeId, clientId, language, defaultLanguage }))
    dispatch(userChallengesActions.loadUserChallenge({ challengeId, clientId, userId }))
  }
