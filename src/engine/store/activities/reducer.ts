import { combineReducers } from 'redux'

import type { ActivityGradients } from '@/engine/utils/records'

import { createReducer, update } from '../shared/reducers'
import type { RequestState } from '../shared/requestState'
import { activitiesActions as actions } from './actions'

/** The colours of each sport. Once loaded, they stay. */
const loadGradientsActivities = createReducer<RequestState<ActivityGradients>>(
  { data: null, isLoading: false, error: null },
  on => [
    on(actions.loadGradientsActivities, state => update(state, { isLoading: true, error: null })),
    on(actions.loadGradientsActivitiesSuccess, (state, { data }) =>
      update(state, { isLoading: false, data }),
    ),
    on(actions.loadGradientsActivitiesError, (state, { error }) =>
      update(state, { isLoading: false, error }),
    ),
  ],
)

export const activitiesReducer = combineReducers({ loadGradientsActivities })

export type ActivitiesState = ReturnType<typeof activitiesReducer>
