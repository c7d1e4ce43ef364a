import { userCoreApi } from '@/engine/api'
import {
  challengesActions,
  challengeSelectors,
  userChallengesActions,
  userChallengesSelectors,
} from '@/engine/store'
import { bodyOf } from '@/engine/store/shared/operationWatchers'
import type { RegistrationRequest } from '@/engine/store/user/challenges/actions'
import { challengeUtils } from '@/engine/utils'
import { brazeEvents, engagement } from '@/tracking'
import type { QelStore, RootState } from '../getQelStore'
import { getAsker, getOwnChallenge, loadChallengeAndParticipation } from './openChallenge'

export interface RegistrationInputs {
  /** Starts the member's participation again. */
  restart?: boolean
  code?: string
  /** The team to register into. */
  groupId?: string
}

/** The server's reason, or true if it gave none. */
export type RegistrationError = string | true

export type Outcome = 'succeeded' | 'dropped' | { error: RegistrationError }

const { getUserRegistrationSelector: getRegistration } = userChallengesSelectors
const { getRequestedChallengeIdSelector: getRequestedId } = challengeSelectors

/**
 * Registers the member and resolves with the outcome, even if the screen that called it has
 * unmounted.
 */
export const runRegistration = async (
  store: QelStore,
  challengeId: string,
  { restart, code, groupId }: RegistrationInputs,
  { isLate = false } = {},
): Promise<Outcome> => {
  const { clientId, userId, ...languages } = getAsker(store.getState())
  const params = challengeUtils.getChallengeRegisterParams({
    challenge: { _id: challengeId },
    user: { _id: userId },
    restart,
    code,
  })
  const request = { ...params, clientId, ...(groupId && { groupId }), ...languages }
  const isClosed = isLate && !getOwnChallenge(store.getState(), challengeId)
  const outcome = await (isClosed ? sendPastStore(request) : sendThroughStore(store, request))

  if (outcome === 'succeeded') {
    engagement.logCustomEvent(brazeEvents.ACTION_CHALLENGE_ENTERED, { challengeId, clientId })
    store.dispatch(challengesActions.resetActiveChallenges())
    store.dispatch(challengesActions.resetRegisteredCurrentChallenges())
  }
  return outcome
}

const sendThroughStore = async (store: QelStore, request: RegistrationRequest) => {
  const { challengeId, restart } = request
  store.dispatch(userChallengesActions.challengeRegister(request))
  const outcome = await answerTo(store, challengeId)
  return !restart && mayHaveGoneThrough(outcome) ? lookUp(store, challengeId, outcome) : outcome
}

/** Registers without the store, which would replace the open challenge with this one. */
const sendPastStore = async (request: RegistrationRequest): Promise<Outcome> => {
  const { challengeId, clientId, code, groupId, userId } = request
  const payload = { challenge: challengeId, restart: false, code, group: groupId }
  try {
    await bodyOf(userCoreApi.registerChallenge({ clientId, payload, userId }))
    return 'succeeded'
  } catch {
    const lookup = bodyOf(userCoreApi.getUserChallenge({ challengeId, clientId, userId }))
    return (await lookup.catch(() => null)) ? 'succeeded' : { error: true }
  }
}

const answerTo = (store: QelStore, challengeId: string) => {
  const own = getRegistration(store.getState())
  const names = [challengeId, getRequestedId(store.getState()) || challengeId]
  return until(store, state => {
    const registration = getRegistration(state)
    if (registration === own) return undefined
    if (registration?.success) return 'succeeded'
    if (registration?.error) return { error: registration.error }
    // A refresh of the same challenge clears these flags too, but the request continues.
    const goesOn = !registration?.isLoading && names.includes(getRequestedId(state))
    return goesOn ? undefined : 'dropped'
  })
}

/**
 * Whether the member may be registered despite the error: the response was lost, or the browser
 * repeated the request and the repeat was refused.
 */
const mayHaveGoneThrough = (outcome: Outcome) =>
  typeof outcome === 'object' && (outcome.error === true || outcome.error === 'already-registered')

const lookUp = (store: QelStore, challengeId: string, failure: Outcome) => {
  const names = [challengeId, getRequestedId(store.getState()) || challengeId]
  store.dispatch(loadChallengeAndParticipation(challengeId))
  return until(store, state => {
    if (getRegistration(state)?.isLoading || !names.includes(getRequestedId(state))) {
      return 'dropped'
    }
    if (challengeSelectors.getChallengeDetailsLoadingSelector(state) !== false) return undefined
    const challenge = getOwnChallenge(state, challengeId)
    return challengeUtils.isCurrentUserRegistered(challenge) ? 'succeeded' : failure
  })
}

const until = (store: QelStore, read: (state: RootState) => Outcome | undefined) =>
  new Promise<Outcome>(resolve => {
    const unsubscribe = store.subscribe(() => {
      const outcome = read(store.getState())
      if (!outcome) return
      unsubscribe()
      resolve(outcome)
    })
  })
