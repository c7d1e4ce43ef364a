import type { ActivityGradients } from '@/engine/utils/records'

import { action, failure, signal } from '../shared/actions'

export const activitiesActions = {
  loadGradientsActivities: signal('QEL_ENGINE_STORE_LOAD_GRADIENTS_ACTIVITIES'),
  loadGradientsActivitiesSuccess: action(
    'QEL_ENGINE_STORE_LOAD_GRADIENTS_ACTIVITIES_SUCCESS',
    (data: ActivityGradients) => ({ data }),
  ),
  loadGradientsActivitiesError: failure('QEL_ENGINE_STORE_LOAD_GRADIENTS_ACTIVITIES_ERROR'),
}
