import { combineReducers } from 'redux'

import type { User } from '@/engine/utils/records'

import { freshReducer } from '../../shared/operationReducers'
import { operations } from './actions'

const noId = null as string | null
const asGiven = <Result>(result: Result) => result

export const userInfoReducer = combineReducers({
  loadUserInfo: freshReducer(operations.loadUserInfo, { userInfo: null as User | null }, asGiven),
  editUserInfo: freshReducer(operations.editUserInfo, { editedUserId: noId }, asGiven),
  editUserClient: freshReducer(
    operations.editUserClient,
    { success: null as boolean | null },
    () => ({ success: true }),
  ),
  deleteUserInfoGroup: freshReducer(
    operations.deleteUserInfoGroup,
    { deletedUserGroupId: noId },
    asGiven,
  ),
  deleteUserInfoClient: freshReducer(
    operations.deleteUserInfoClient,
    { deletedUserClientId: noId },
    asGiven,
  ),
  deleteUser: freshReducer(operations.deleteUser, { deletedUserId: noId }, asGiven),
})

export type UserInfoState = ReturnType<typeof userInfoReducer>
