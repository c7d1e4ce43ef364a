import { challengeUtils } from '@/engine/utils'
import type { Group } from '@/engine/utils/records'
import { getChallengeGroups, getChallengeSingleGroup } from '@/state'

interface Resource {
  clientId?: string
  resourceId: string
}

interface Wanted {
  name: string
  /** The id from the response to the creation, if there was one. */
  teamId?: string
  userId?: string
}

const PAGE_SIZE = 100
const MOST_CANDIDATES = 10

/**
 * Finds the team of an earlier creation whose response may have been lost. No request finds a team
 * by its founder, and only the request for a single team returns its members, so this sends one for
 * each of the most likely teams. Rejects when a failed request leaves the result open.
 */
export const findFoundedTeam = async (resource: Resource, { name, teamId, userId }: Wanted) => {
  const teams = await readTeams(resource)
  teams.sort((one, other) => (other.createdAt ?? '').localeCompare(one.createdAt ?? ''))
  const candidates = new Set([
    ...teams.filter(({ _id }) => _id === teamId),
    ...teams.filter(team => team.name?.trim() === name.trim()),
    // The member may have typed another name since. Nobody else can have joined the team, since
    // nobody has been given its code.
    ...teams.filter(team => team.membersCount === 1),
  ])
  const read = await Promise.all(
    [...candidates]
      .slice(0, MOST_CANDIDATES)
      .map(({ _id: id }) => getChallengeSingleGroup({ ...resource, id })),
  )
  const own = read.find(team => challengeUtils.isUserLeaderOfGroup(team, { _id: userId }))
  if (!own && read.includes(undefined)) throw new Error('A team could not be read')
  return own
}

const readTeams = async (resource: Resource, skip = 0): Promise<Group[]> => {
  const page = await getChallengeGroups({ ...resource, limit: PAGE_SIZE, skip })
  if (!page) throw new Error('The teams could not be read')
  const teams = page.data ?? []
  if (!teams.length || !page.metaData?.hasNext) return teams
  return [...teams, ...(await readTeams(resource, skip + teams.length))]
}
