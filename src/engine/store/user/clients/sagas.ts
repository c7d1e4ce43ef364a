import type { UsersApi } from '@/engine/api'

import { bodyOf, groupOf, watchOperation } from '../../shared/operationWatchers'
import { operations, userClientsActions as actions } from './actions'

export const userClientsSagas = groupOf(
  watchOperation(
    operations.loadUserClients,
    async (api: UsersApi, { userId, clientId }) => {
      const { data } = await bodyOf(api.getUserClients({ id: userId, clientId }))
      return actions.loadUserClientsSuccess(data)
    },
    { hidesReason: true },
  ),
  watchOperation(
    operations.loadOneUserClient,
    async (api: UsersApi, { userId, clientId }) =>
      actions.loadOneUserClientSuccess(
        await bodyOf(api.getOneUserClient({ id: userId, clientId })),
      ),
    { hidesReason: true },
  ),
  watchOperation(
    operations.updateUserClientSettings,
    async (api: UsersApi, { userId, clientId, settings }) => {
      await bodyOf(api.editUserSettings({ id: userId, clientId, settings }))
      return actions.updateUserClientSettingsSuccess(settings)
    },
    { hidesReason: true },
  ),
)
