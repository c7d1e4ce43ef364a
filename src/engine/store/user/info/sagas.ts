import type { UsersApi } from '@/engine/api'

import { bodyOf, groupOf, watchOperation } from '../../shared/operationWatchers'
import { operations, userInfoActions as actions } from './actions'

export const userInfoSagas = groupOf(
  watchOperation(
    operations.loadUserInfo,
    async (api: UsersApi, { userId, clientId, withGroup = false }) =>
      actions.loadUserInfoSuccess(await bodyOf(api.getUser({ id: userId, clientId, withGroup }))),
  ),
  watchOperation(operations.editUserInfo, async (api: UsersApi, { userId, clientId, profile }) => {
    await bodyOf(api.editUserProfile({ id: userId, clientId, profile }))
    return actions.editUserInfoSuccess(userId)
  }),
  watchOperation(
    operations.editUserClient,
    async (api: UsersApi, { userId, clientId, settings, metadata }) => {
      await bodyOf(api.editUserClient({ id: userId, clientId, settings, metadata }))
      return actions.editUserClientSuccess()
    },
  ),
  watchOperation(
    operations.deleteUserInfoGroup,
    async (api: UsersApi, { userId, groupId, clientId }) => {
      await bodyOf(api.deleteUserGroup({ userId, groupId, clientId }))
      return actions.deleteUserInfoGroupSuccess(groupId)
    },
  ),
  watchOperation(operations.deleteUserInfoClient, async (api: UsersApi, { userId, clientId }) => {
    await bodyOf(api.deleteUserClient({ userId, clientId }))
    return actions.deleteUserInfoClientSuccess(clientId)
  }),
  watchOperation(operations.deleteUser, async (api: UsersApi, { userId }) => {
    await bodyOf(api.deleteUser(userId))
    return actions.deleteUserSuccess(userId)
  }),
)
