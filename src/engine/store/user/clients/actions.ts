import type { UserClient, UserClientSettings } from '@/engine/utils/records'

import type { MembershipRequest } from '../../client/actions'
import { request, signal } from '../../shared/actions'
import { creatorsOf, operation, under } from '../../shared/operations'

/** In the list of a member's memberships the client may be its whole record. */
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
   * Sends the settings as given, waits in no queue and tells no other slice. Screens save through
   * `src/state/users` or `clientActions`.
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
