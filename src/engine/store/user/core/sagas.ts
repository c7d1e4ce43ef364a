import type { UsersCoreApi } from '@/engine/api'

import { bodyOf, groupOf, watchOperation } from '../../shared/operationWatchers'
import { operations, userCoreActions as actions } from './actions'

export const userCoreSagas = groupOf(
  watchOperation(
    operations.uploadProfilePicture,
    async (api: UsersCoreApi, { userId, clientId, formData }) => {
      await bodyOf(api.uploadProfilePicture({ userId, clientId, formData }))
      return actions.uploadProfilePictureSuccess()
    },
  ),
)
