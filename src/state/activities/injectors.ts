import type { RootState } from '../getQelStore'
import { createGoogleFitActivity, createHealthActivity } from '../health/createActivities'
import { createInjector } from '../shared/createInjector'
import { deleteActivity } from './deleteActivity'
import { canCreateActivity, createManualActivity } from './manualActivity'
import * as selectors from './selectors'

export const createActivity = createInjector({
  actions: { createHealthActivity, createGoogleFitActivity, createManualActivity },
})

export const injectCanCreateActivity = createInjector({
  state: (state: RootState) => ({
    canCreateManualActivity: selectors.canCreateManualActivity(state),
    canCreateLoading: selectors.canCreateLoading(state),
  }),
  actions: { canCreateActivity },
})

export const injectDeleteActivity = createInjector({
  state: (state: RootState) => ({ deleteActivityLoading: selectors.deleteActivityLoading(state) }),
  actions: { deleteActivity },
})
