import { put } from 'redux-saga/effects'

import { challengeUtils } from '@/engine/utils'
import type { Challenge } from '@/engine/utils/records'

import { challengeActions, type ChallengeRequest } from '../challenge/actions'
import { checkoutActions } from '../checkout/actions'
import { instantWinActions } from '../instantWin/actions'
import { productsActions } from '../products/actions'
import { rankingsActions } from '../rankings/actions'
import type { ActionWith } from '../shared/actions'
import { otherChallengeOpened } from '../shared/sharedTypes'
import { watchEvery, watchLatest, type Steps } from '../shared/watchers'
import { userChallengesActions } from '../user/challenges/actions'
import { resetsActions, type RelatedDataReset } from './actions'

/** Clears what the store contains about a challenge, depending on its type. Runs synchronously. */
export function* resetRelatedChallengeData(
  _services: void,
  { payload }: ActionWith<RelatedDataReset>,
): Steps {
  const challenge = payload?.challenge ?? {}
  const isRace = challengeUtils.isRaceChallenge(challenge)
  const isPaid = challengeUtils.isPaidRegistration(challenge.registration ?? {})
  const isRegistered = challengeUtils.isCurrentUserRegistered(challenge)
  const resets = [
    [true, challengeActions.resetChallenge],
    [challengeUtils.isInstantWin(challenge), instantWinActions.resetInstantWinData],
    [isRace, rankingsActions.resetRanking],
    [challengeUtils.isTeamChallenge(challenge), userChallengesActions.resetUserGroupChallenge],
    [isPaid, checkoutActions.resetCheckout],
    [isPaid, productsActions.resetProducts],
    [isRegistered, userChallengesActions.resetUserChallenges],
    [isRegistered && isRace, rankingsActions.resetUserChallengeRanking],
  ] as const
  for (const [isWanted, reset] of resets) if (isWanted) yield put(reset())
}

export const watchResetRelatedChallengeData = watchLatest(
  resetsActions.resetRelatedChallengeData,
  resetRelatedChallengeData,
)

/**
 * Dispatches `otherChallengeOpened` when a screen opens another challenge than the last one. Id and
 * slug of the loaded record are the same challenge, and the reload after a registration does not
 * count.
 */
const watchOpenedChallenge = () => {
  const names = new Set<string | undefined>()
  let isReload = false

  return [
    watchEvery(
      challengeActions.loadChallenge,
      function* (_services: void, { payload }: ActionWith<ChallengeRequest>): Steps {
        const { challengeId } = payload
        if (!challengeId) return
        const isOther = !names.has(challengeId)
        const isOpened = isOther && names.size > 0 && !isReload
        isReload = false
        if (isOther) names.clear()
        names.add(challengeId)
        if (isOpened) yield put(otherChallengeOpened())
      },
    )(),
    watchEvery(
      challengeActions.loadChallengeSuccess,
      (_services: void, { payload }: ActionWith<{ data: Challenge }>) => {
        names.add(payload.data._id).add(payload.data.slug)
      },
    )(),
    watchEvery(userChallengesActions.challengeRegisterSuccess, (_services: void) => {
      isReload = true
    })(),
  ]
}

export const resetsSagas = () => [watchResetRelatedChallengeData(), ...watchOpenedChallenge()]
