import { groupsApi } from '@/engine/api'
import type { RequestHandle } from '@/engine/api/request'
import { bodyOf } from '@/engine/store/shared/operationWatchers'
import type { Group } from '@/engine/utils/records'

// Requests about groups and the teams of challenges that do not use the store. Those that read
// return undefined after a failure, and those that write reject.

export const fetchGroup = ({
  groupId,
  withSubGroup = false,
}: {
  groupId: string
  withSubGroup?: boolean
}) => read(groupsApi.getGroup({ groupId, withSubGroup }))

export const getSubgroupsFromGroup = async ({ groupId }: { groupId: string }) => {
  const answer = await fetchGroup({ groupId, withSubGroup: true })
  return answer && (answer.results?.find(({ _id }) => _id === groupId)?.children ?? [])
}

export const getGroupChildOf = async ({ childOf }: { childOf?: string }) => {
  // Without a parent, the service would return any group.
  if (!childOf) return undefined
  const answer = await read(groupsApi.getGroups({ childOf }))
  return answer && (answer.results?.[0]?.children ?? [])
}

export const getParentGroupsFromClient = ({
  clientId,
  skip,
  limit,
}: {
  clientId?: string
  skip?: number
  limit?: number
}) => read(groupsApi.getParentGroupsFromClient({ clientId, skip, limit }), 'Error get parent group')

interface Resource {
  resourceType?: string
  /** id of the challenge */
  resourceId: string
  clientId?: string
}

export const getChallengeGroups = ({
  resourceType = 'challenge',
  limit = 20,
  skip = 0,
  ...query
}: Resource & { limit?: number; skip?: number; code?: string }) =>
  read(groupsApi.getResourceGroups({ ...query, resourceType, limit, skip }))

export const getChallengeSingleGroup = ({
  resourceType = 'challenge',
  withMembers = true,
  ...query
}: Resource & { id: string; withMembers?: boolean }) =>
  read(groupsApi.getOneResourceGroup({ ...query, resourceType, withMembers }))

export const getChallengeGroupsCount = ({ resourceType = 'challenge', ...query }: Resource) =>
  read(groupsApi.countResourceGroups({ ...query, resourceType }))

export const joinUserGroupChallenge = async ({
  resourceType = 'challenge',
  ...ids
}: Omit<Resource, 'resourceId'> & { groupId: string; userId: string }) => {
  try {
    return (await bodyOf(groupsApi.joinResourceGroup({ ...ids, resourceType }))) as Partial<Group>
  } catch (error) {
    console.error('Error get group', error)
    throw error
  }
}

interface TeamChange extends Resource {
  resourceType: string
  data: Pick<Group, 'name' | 'display'>
}

export const createUserGroupChallenge = (team: TeamChange) =>
  bodyOf(groupsApi.createResourceGroup(team))

export const updateUserGroupChallenge = (team: TeamChange & { groupId: string }) =>
  bodyOf(groupsApi.editResourceGroup(team))

const read = async <Answer>(call: Promise<RequestHandle<Answer>>, failure = 'Error get group') => {
  try {
    return await bodyOf(call)
  } catch (error) {
    console.error(failure, error)
    return undefined
  }
}
