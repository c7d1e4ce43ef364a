import type { User } from '@/engine/utils/records'

import type { MembershipRequest, MembershipUpdate } from '../../client/actions'
import { request, signal } from '../../shared/actions'
import { creatorsOf, operation, picking, resetsOf, under } from '../../shared/operations'

export const operations = {
  loadUserInfo: operation(
    'QEL_LOAD_USER_INFO',
    picking<MembershipRequest & { withGroup?: boolean }>('userId', 'clientId', 'withGroup'),
    under('userInfo')<User>,
  ),
  editUserInfo: operation(
    'QEL_EDIT_USER_INFO',
    request<MembershipRequest & { profile: Partial<User> }>,
    under('editedUserId')<string>,
  ),
  /**
   * Sends the settings unchanged, outside the queue of membership saves, and updates no other
   * slice. Screens save through `src/state/users` instead.
   */
  editUserClient: operation('QEL_EDIT_USER_CLIENT', request<MembershipUpdate>, signal),
  deleteUserInfoGroup: operation(
    'QEL_DELETE_USER_INFO_GROUP',
    request<MembershipRequest & { groupId: string }>,
    under('deletedUserGroupId')<string>,
  ),
  deleteUserInfoClient: operation(
    'QEL_DELETE_USER_INFO_CLIENT',
    request<MembershipRequest>,
    under('deletedUserClientId')<string>,
  ),
  deleteUser: operation(
    'QEL_DELETE_USER',
    request<{ userId: string }>,
    under('deletedUserId')<string>,
  ),
}

export const userInfoActions = { ...creatorsOf(operations), ...resetsOf(operations) }
