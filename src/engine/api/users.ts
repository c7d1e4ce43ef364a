import type {
  StreamToken,
  User,
  UserClient,
  UserClientSettings,
  UserMetadata,
} from '@/engine/utils/records'

import { BaseApi, lasting, type ServiceOptions } from './request'
import { fillPath } from './route'
import type { Search, SearchQuery } from './search'

/** A record of the roles service, with at least these fields. */
type Role = Record<string, unknown> & { userId: string }

interface Login {
  email: string
  password: string
  client?: string
  token?: string
}

interface Signup {
  email: string
  firstName: string
  lastName: string
  password: string
  client?: string
  timezone?: string
}

export class UsersApi extends BaseApi {
  constructor(
    baseUrl: string,
    options?: ServiceOptions,
    readonly searchService?: Search,
  ) {
    super(baseUrl, options)
  }

  getUsers = this.endpoint()('GET /users{?search,skip,limit,contextIds}', {
    defaults: { skip: 0, limit: 20 },
  })
  getUsersByQuery = async (query: SearchQuery) => {
    if (!this.searchService) throw new Error('This users service was made without a search service')
    return this.searchService.requestIndex<User>(query)
  }
  /** Without `withGroup`, the memberships contain only the ids of their groups. */
  getUser = this.endpoint<User>()('GET /users/{id}{?clientId,withGroup}')
  getUserClients = this.endpoint<{ data: UserClient[] }>()('GET /users/{id}/clients{?clientId}', {
    list: 'data',
  })
  getOneUserClient = this.endpoint<UserClient>()('GET /users/{id}/clients/{clientId}')
  /** Returns the membership itself, or undefined if the server responds with 404. */
  findUserClient = async (ids: { id: string; clientId: string }) => {
    const { request, getStatus } = await this.getOneUserClient(ids)
    try {
      const membership = await request
      if (membership && typeof membership === 'object') return membership
      throw new Error('The answer is no membership')
    } catch (failure) {
      if (getStatus() === 404) return undefined
      throw failure
    }
  }
  editUserSettings = this.endpoint<unknown, { settings: UserClientSettings }>()(
    'PUT /users/{id}/clients/{clientId}/settings',
    { ...lasting, body: ['settings'] },
  )
  /** Each of `settings` and `metadata` that is sent replaces the whole stored value. */
  editUserClient = this.endpoint<
    UserClient,
    { settings?: UserClientSettings; metadata?: UserMetadata }
  >()('PUT /users/{id}/clients/{clientId}', { ...lasting, body: ['settings', 'metadata'] })
  editUserProfile = this.endpoint<unknown, { profile: Partial<User> }>()(
    'PUT /users/{id}?clientId={clientId}',
    { body: 'profile' },
  )
  editUserTimezone = this.endpoint<unknown, { timezone: string }>()('PUT /users/{id}', {
    body: ['locations.timezone=timezone'],
  })
  editUserClientEmail = this.endpoint<unknown, { emailData: object }>()(
    'PUT /users/{id}/clients/{clientId}/newsletter{?token}',
    { body: ['email=emailData'] },
  )
  editUserGroupRank = this.endpoint<unknown, { rank: string }>()(
    'PUT /users/{userId}/groups/{groupId}/rank',
    { body: ['rank'] },
  )
  getTokenFromSsoToken = this.endpoint()('GET /auth/sso{?clientId,idToken=ssoToken,language}')
  getDataFromSsoToken = this.endpoint()('GET /auth/sso/token{?idToken,clientId}')
  getDataFromToken = this.endpoint()('GET /auth/token{?token,clientId}')
  login = this.endpoint<unknown, Login>()('POST /auth/login{?clientId}', {
    withoutAuth: true,
    body: ['email', 'password', 'client', 'token'],
  })
  signup = this.endpoint<unknown, Signup>()('POST /auth/signup{?clientId}', {
    withoutAuth: true,
    body: ['client', 'email', 'firstName', 'lastName', 'password', 'timezone'],
  })
  signupClient = this.endpoint()('POST /auth/signup/client{?clientId,token}')
  getStreamAppToken = this.endpoint<StreamToken>()('GET /users/{id}/token/stream')
  deleteUser = async (userId: string) =>
    this.api.delete(fillPath('/users/{userId}', { userId }), lasting)
  deleteUserClient = this.endpoint()('DELETE /users/{userId}/clients/{clientId}', lasting)
  deleteUserGroup = this.endpoint()('DELETE /users/{userId}/groups/{groupId}{?clientId}', lasting)
  getRoles = this.endpoint()('GET /roles{?search,skip}', { defaults: { skip: 0 } })
  getUserRoles = this.endpoint()('GET /users/{userId}/roles{?clientId,contextId}')
  createRole = async (role: Role) =>
    this.api.post(fillPath('/users/{userId}/roles', role), { data: role })
  updateRole = async (role: Role & { roleId: string }) =>
    this.api.put(fillPath('/users/{userId}/roles/{roleId}', role), { data: role })
  deleteRole = this.endpoint()('DELETE /users/{userId}/roles/{roleId}{?clientId}')
}
