import type { Group, GroupResults, ResourceGroupList } from '@/engine/utils/records'

import { BaseApi, lasting, multipart } from './request'

type Sent = { data: object }

/** Companies and their teams, and the teams that members found inside a challenge (`resource`). */
export class GroupsApi extends BaseApi {
  /** Needs no token, so it works before the member has signed up. */
  getGroups = this.endpoint<GroupResults>()(
    'GET /groups{?_id=groupId,childOf,code,clientId,skip,limit}',
    { list: 'results', withoutAuth: true },
  )
  getGroup = this.endpoint<GroupResults>()(
    'GET /groups/{groupId}{?clientId,withHierarchy,withSubGroup,search,skip,limit}',
    { list: 'results' },
  )
  getGroupUsers = this.endpoint()('GET /groups/{groupId}/users{?clientId,skip,limit,sort,search}')
  getParentGroupsFromClient = this.endpoint<GroupResults>()(
    'GET /groups/parents{?clientId,skip,limit,sort,isActive,search}',
    { list: 'results' },
  )
  createGroup = this.endpoint<unknown, Sent>()(
    'POST /groups{?clientId,shouldInitRanking,shouldEmitIdentify}',
    { defaults: { shouldInitRanking: false, shouldEmitIdentify: false }, body: 'data' },
  )
  getOneResourceGroup = this.endpoint<Group>()(
    'GET /groups/resourceType/{resourceType}/resourceId/{resourceId}/{id}{?withMembers,clientId}',
    { defaults: { withMembers: false } },
  )
  getResourceGroups = this.endpoint<ResourceGroupList>()(
    'GET /groups/resourceType/{resourceType}/resourceId/{resourceId}{?limit,skip,client=clientId,code}',
    { list: 'data' },
  )
  createResourceGroup = this.endpoint<Group, Sent>()(
    'POST /groups/resourceType/{resourceType}/resourceId/{resourceId}{?client=clientId}',
    { ...lasting, body: 'data' },
  )
  editGroup = this.endpoint<unknown, Sent>()('PUT /groups/{groupId}{?clientId}', { body: 'data' })
  deleteGroup = this.endpoint()('DELETE /groups/{groupId}{?withUsersClients,clientId}', {
    defaults: { withUsersClients: false },
  })
  importGroups = this.endpoint<unknown, { data: FormData }>()(
    'POST /groups/import{?clientId,topParentId}',
    { ...multipart, body: 'data' },
  )
  joinResourceGroup = this.endpoint()(
    'POST /users/{userId}/groups/{groupId}/resourceType/{resourceType}/join{?clientId}',
    lasting,
  )
  countResourceGroups = this.endpoint<{ count: number }>()(
    'GET /groups/resourceType/{resourceType}/resourceId/{resourceId}/count{?client=clientId}',
  )
  editResourceGroup = this.endpoint<Group, Sent>()(
    'PUT /groups/resourceType/{resourceType}/resourceId/{resourceId}/{groupId}{?client=clientId}',
    { body: 'data' },
  )
}
