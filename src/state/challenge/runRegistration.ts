import { userCoreApi } from '@/engine/api'
import {
  challengesActions,
  challengeSelectors,
  userChallengesActions,
  userChallengesSelectors,
} from '@/engine/store'
import type { RegistrationRequest } from '@/engine/store/user/challenges/actions'
import { challengeUtils } from '@/engine/utils'
import { brazeEvents, engagement } from '@/tracking'
import type { QelStore, RootState } from '../getQelStore'
import { followSession, isWithoutVerdict } from '../users/session'
import { fetchChallenge } from './fetchChallenge'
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

export type Outcome =
  | 'succeeded'
  | 'dropped'
  | {
      error: RegistrationError
      /** Whether a registration past the store was refused. Otherwise, its response may be lost. */
      isRefusal?: boolean
    }

interface RegistrationMode {
  /** Another challenge may be open by now. */
  isLate?: boolean
  /** The member has paid, so whatever is opened next must not drop the outcome. */
  isPaid?: boolean
  /** Called after a success. Returns false if another request has registered the member meanwhile. */
  isNews?: () => boolean
}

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
  { isLate = false, isPaid = false, isNews = () => true }: RegistrationMode = {},
): Promise<Outcome> => {
  const isOfThisSession = followSession()
  const { clientId, userId, ...languages } = getAsker(store.getState())
  const params = challengeUtils.getChallengeRegisterParams({
    challenge: { _id: challengeId },
    user: { _id: userId },
    restart,
    code,
  })
  const request = { ...params, clientId, ...(groupId && { groupId }), ...languages }
  const isPastStore = isPaid || (isLate && !getOwnChallenge(store.getState(), challengeId))
  const outcome = await (isPastStore ? sendPastStore(request) : sendThroughStore(store, request))
  if (!isOfThisSession()) return 'dropped'

  if (outcome === 'succeeded' && isNews()) {
    engagement.logCustomEvent(brazeEvents.ACTION_CHALLENGE_ENTERED, { challengeId, clientId })
    store.dispatch(challengesActions.resetActiveChallenges())
    store.dispatch(challengesActions.resetRegisteredCurrentChallenges())
    if (isPastStore) showInStore(store, challengeId)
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
  let getStatus: () => number | undefined = () => undefined
  try {
    const sent = await userCoreApi.registerChallenge({ clientId, payload, userId })
    getStatus = sent.getStatus
    await sent.request
    return 'succeeded'
  } catch {
    const challenge = await fetchChallenge(request).catch(() => null)
    if (challengeUtils.isCurrentUserRegistered(challenge)) return 'succeeded'
    const status = getStatus()
    // A 401 refuses the session, not the registration.
    return { error: true, isRefusal: !isWithoutVerdict(status) && status !== 401 }
  }
}

/** Updates the challenge if it is open, as the store does after its own registrations. */
const showInStore = ({ dispatch, getState }: QelStore, challengeId: string) => {
  const isOpen =
    getRequestedId(getState()) === challengeId || getOwnChallenge(getState(), challengeId)
  if (!isOpen) return
  dispatch(userChallengesActions.challengeRegisterSuccess())
  dispatch(loadChallengeAndParticipation(challengeId))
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
