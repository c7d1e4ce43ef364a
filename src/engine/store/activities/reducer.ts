import { combineReducers } from 'redux'

import type { ActivityGradients } from '@/engine/utils/records'

import { createReducer, requestCases, update } from '../shared/reducers'
import type { RequestState } from '../shared/requestState'
import { activitiesActions as actions } from './actions'

/** The colours of each sport. Once loaded, they stay. */
const loadGradientsActivities = createReducer<RequestState<ActivityGradients>>(
  { data: null, isLoading: false, error: null },
  on => [
    ...requestCases(on, {
      load: actions.loadGradientsActivities,
      success: actions.loadGradientsActivitiesSuccess,
      failure: actions.loadGradientsActivitiesError,
    }),
    on(actions.loadGradientsActivities, state => update(state, { isLoading: true, error: null })),
  ],
)

export const activitiesReducer = combineReducers({ loadGradientsActivities })

export type ActivitiesState = ReturnType<typeof activitiesReducer>
