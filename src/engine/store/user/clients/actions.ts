import type { UserClient, UserClientSettings } from '@/engine/utils/records'

import type { MembershipRequest } from '../../client/actions'
import { request, signal } from '../../shared/actions'
import { creatorsOf, operation, under } from '../../shared/operations'

/** A membership in the list of all memberships, where `client` may be the whole record. */
export type ListedMembership = Omit<UserClient, 'client'> & { client?: string | { _id: string } }

export const operations = {
  loadUserClients: operation(
    'QEL_ENGINE_STORE_LOAD_USER_CLIENTS',
    request<MembershipRequest>,
    under('userClients')<ListedMembership[]>,
  ),
  loadOneUserClient: operation(
    'QEL_LOAD_ONE_USER_CLIENT',
    request<MembershipRequest>,
    under('userClient')<UserClient>,
  ),
  /**
   * Sends the settings unchanged, outside the queue of membership saves, and updates no other
   * slice. Screens save through `src/state/users` instead.
   */
  updateUserClientSettings: operation(
    'QEL_UPDATE_USER_CLIENT_SETTINGS',
    request<MembershipRequest & { settings: UserClientSettings }>,
    under('settings')<UserClientSettings>,
  ),
}

export const userClientsActions = {
  ...creatorsOf(operations),
  setCurrentUserClientId: under('clientId')<string>('QEL_ENGINE_STORE_SET_CURRENT_USER_CLIENT_ID'),
  resetUserClients: signal('QEL_ENGINE_STORE_RESET_USER_CLIENTS'),
}
