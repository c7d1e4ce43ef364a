import { put } from 'redux-saga/effects'

import type { FeedApi } from '@/engine/api'

import type { ActionWith } from '../../shared/actions'
import { append } from '../../shared/lists'
import { groupOf } from '../../shared/operationWatchers'
import { answerOf, held, watchLatest, type Steps } from '../../shared/watchers'
import { userFeedActions as actions, type UserFeedRequest } from './actions'
import { userFeedSelectors } from './selectors'

export const userFeedSagas = groupOf(
  watchLatest(actions.loadUserFeed, loadUserFeed, {
    onFailure: () => actions.loadUserFeedError(true),
  }),
)

/** Appends every page: reset the feed first to load it from the start. */
function* loadUserFeed(api: FeedApi, { payload }: ActionWith<UserFeedRequest>): Steps {
  const { userId, clientId, next, apiVersion } = payload
  const { data: page } = yield* answerOf(
    api.getFeedByUserId({ userId, clientId, next, apiVersion }),
  )
  const items = yield* held(userFeedSelectors.userFeedDataSelector)
  yield put(actions.loadUserFeedSuccess({ ...page, data: append(items, page.data) }))
}
