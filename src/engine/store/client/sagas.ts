import { put, takeEvery } from 'redux-saga/effects'

import { dropMembershipSaves, queueMembershipSave, type UsersApi } from '@/engine/api'
import type { User, UserClient, UserClientSettings } from '@/engine/utils/records'

import type { ActionWith } from '../shared/actions'
import { SharedActionTypes } from '../shared/sharedTypes'
import { answerOf, held, watchEvery, watchLatest, type Steps } from '../shared/watchers'
import { clientActions as actions, type MembershipRequest, type MembershipUpdate } from './actions'
import { clientSelectors, userClientDataSelector } from './selectors'

/** In turn with the saves: an answer that one of them has overtaken would bring old values back. */
export function* loadUserClient(
  usersApi: UsersApi,
  { payload }: ActionWith<MembershipRequest>,
): Steps {
  yield* inTurn(() => fetchUserClient(usersApi, payload))
}

/**
 * The server replaces the settings whole. So a save remembers only what it changes, and lays that
 * over the settings that are held when its turn comes.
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
    // After a failed load: sent alone, the changes would wipe out all the rest.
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

/** The application keeps a second copy of the membership, in the member's record. */
const memberSelector = (state: {
  users?: { connected: Partial<User>; isMembershipMissing?: true }
}) => state.users

/**
 * The blocks of the settings that the caller has taken from neither copy. A block that was built anew
 * counts even when it says the same: it may take back a save that still waits.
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
 * A plain value has no identity: turned back while its first save waits, it looks untouched. So a save
 * that changes nothing else means the one plain value that has moved since. Of several it tells none.
 */
const getTakenBack = (settings: UserClientSettings, current: UserClientSettings = {}) => {
  const moved = Object.entries(settings).filter(
    ([key, value]) =>
      typeof value !== 'object' && value !== current[key as keyof UserClientSettings],
  )
  return moved.length === 1 ? Object.fromEntries(moved) : undefined
}

/** Works when all saves asked for before are through. The next one waits until the work is done. */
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
