import { put, takeEvery } from 'redux-saga/effects'

import { dropMembershipSaves, queueMembershipSave, type UsersApi } from '@/engine/api'
import type { User, UserClient, UserClientSettings } from '@/engine/utils/records'

import type { ActionWith } from '../shared/actions'
import { SharedActionTypes } from '../shared/sharedTypes'
import { answerOf, held, watchEvery, watchLatest, type Steps } from '../shared/watchers'
import { clientActions as actions, type MembershipRequest, type MembershipUpdate } from './actions'
import { clientSelectors, userClientDataSelector } from './selectors'

/** Waits in the queue of the saves: a response from before a save would bring old values back. */
export function* loadUserClient(
  usersApi: UsersApi,
  { payload }: ActionWith<MembershipRequest>,
): Steps {
  yield* inTurn(() => fetchUserClient(usersApi, payload))
}

/**
 * The server replaces the whole settings. So a queued save keeps only its own changes, and merges
 * them into the current settings when its turn comes.
 */
export function* updateUserClient(
  usersApi: UsersApi,
  { payload }: ActionWith<MembershipUpdate>,
): Steps {
  const { userId, clientId, settings, metadata } = payload
  const member = yield* held(memberSelector)
  const copies = [yield* heldSettings(), member?.connected.client?.settings]
  const changes = settings && getChanges(settings, copies)
  const isIncomplete = member?.isMembershipMissing || !(yield* held(userClientDataSelector))
  yield* inTurn(function* () {
    // The membership is missing after a failed load. Saving only the changes would delete the rest.
    if (!(yield* held(userClientDataSelector))) {
      const found = (yield usersApi.findUserClient({ id: userId, clientId })) as
        UserClient | undefined
      if (found) yield put(actions.loadUserClientSuccess(found))
    }
    const rest = isIncomplete ? yield* held(clientSelectors.userClientMetadataSelector) : undefined
    const current = yield* heldSettings()
    const isIdle = settings && !metadata && !Object.keys(changes ?? {}).length
    const takenBack = isIdle ? getTakenBack(settings, current) : undefined
    const membership = yield* answerOf(
      usersApi.editUserClient({
        id: userId,
        clientId,
        settings: changes && { ...current, ...changes, ...takenBack },
        metadata: metadata && { ...rest, ...metadata },
      }),
    )
    yield put(actions.updateUserClientSuccess(membership))
  })
}

export const watchUserClient = watchLatest(actions.loadUserClient, loadUserClient, {
  onFailure: () => actions.loadUserClientError(true),
})
export const watchUpdateUserClient = watchEvery(actions.updateUserClient, updateUserClient, {
  onFailure: () => actions.updateUserClientError(true),
})

export const clientSagas = (usersApi: UsersApi) => [
  watchUserClient(usersApi),
  watchUpdateUserClient(usersApi),
  takeEvery(SharedActionTypes.SIGN_OUT, dropMembershipSaves),
]

function* fetchUserClient(usersApi: UsersApi, { userId, clientId }: MembershipRequest): Steps {
  const membership = yield* answerOf(usersApi.getOneUserClient({ id: userId, clientId }))
  yield put(actions.loadUserClientSuccess(membership))
}

const heldSettings = () => held(clientSelectors.userClientSettingsSelector)

/** The application stores a second copy of the membership, in the member's record. */
const memberSelector = (state: {
  users?: { connected: Partial<User>; isMembershipMissing?: true }
}) => state.users

/**
 * Returns the settings whose values come from neither copy in the store. A new object counts as a
 * change even if it is deeply equal: it may undo a save that is still queued.
 */
const getChanges = (
  settings: UserClientSettings,
  copies: (UserClientSettings | undefined)[],
): UserClientSettings =>
  Object.fromEntries(
    Object.entries(settings).filter(([key, block]) =>
      copies.every(copy => !copy || block !== copy[key as keyof UserClientSettings]),
    ),
  )

/**
 * Primitive values have no identity: one that is switched back while its first save is queued looks
 * unchanged. So if a save changes nothing else, it means the one primitive value that differs by
 * then. If several differ, this returns undefined.
 */
const getTakenBack = (settings: UserClientSettings, current: UserClientSettings = {}) => {
  const moved = Object.entries(settings).filter(
    ([key, value]) =>
      typeof value !== 'object' && value !== current[key as keyof UserClientSettings],
  )
  return moved.length === 1 ? Object.fromEntries(moved) : undefined
}

/** Runs `work` in the queue of membership saves: after the earlier and before the later ones. */
function* inTurn(work: () => Steps): Steps {
  let finish = () => {}
  const isFinished = new Promise<void>(resolve => (finish = resolve))
  const turn = new Promise<void>(resolve => {
    void queueMembershipSave(() => {
      resolve()
      return isFinished
    })
  })
  try {
    yield turn
    yield* work()
  } finally {
    finish()
  }
}
