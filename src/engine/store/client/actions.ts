import type { UserClient, UserClientSettings, UserMetadata } from '@/engine/utils/records'

import { action, failure } from '../shared/actions'

export interface MembershipRequest {
  userId: string
  clientId: string
}

export interface MembershipUpdate extends MembershipRequest {
  /** The whole settings, changes included. */
  settings?: UserClientSettings
  metadata?: UserMetadata
}

export const loadUserClient = action('QEL_LOAD_USER_CLIENT', (membership: MembershipRequest) => ({
  ...membership,
}))
export const loadUserClientSuccess = action('QEL_LOAD_USER_CLIENT_SUCCESS', (data: UserClient) => ({
  data,
}))
export const loadUserClientError = failure<boolean>('QEL_LOAD_USER_CLIENT_ERROR')
export const updateUserClient = action('QEL_UPDATE_USER_CLIENT', (update: MembershipUpdate) => ({
  ...update,
}))
export const updateUserClientSuccess = action(
  'QEL_UPDATE_USER_CLIENT_SUCCESS',
  (data: UserClient) => ({ data }),
)
export const updateUserClientError = failure<boolean>('QEL_UPDATE_USER_CLIENT_ERROR')

export const clientActions = {
  loadUserClient,
  loadUserClientSuccess,
  loadUserClientError,
  updateUserClient,
  updateUserClientSuccess,
  updateUserClientError,
}
