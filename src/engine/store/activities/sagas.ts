import { call, put } from 'redux-saga/effects'

import type { ActivitiesApi } from '@/engine/api'
import type { ActivityGradients } from '@/engine/utils/records'

import { watchLatest, type Steps } from '../shared/watchers'
import { activitiesActions as actions } from './actions'

export function* loadGradientsActivities(activitiesApi: ActivitiesApi): Steps {
  // Resolves with the content of a static file, not with a request handle.
  const gradients = yield call(activitiesApi.getGradientsActivities)
  yield put(actions.loadGradientsActivitiesSuccess(gradients as ActivityGradients))
}

export const watchLoadGradientsActivities = watchLatest(
  actions.loadGradientsActivities,
  loadGradientsActivities,
  { onFailure: actions.loadGradientsActivitiesError },
)

export const activitiesSagas = (activitiesApi: ActivitiesApi) => [
  watchLoadGradientsActivities(activitiesApi),
]
