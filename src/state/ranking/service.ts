import { orNotRanked, rankingsApi } from '@/engine/api'
import type { RankingMetric, User } from '@/engine/utils/records'
import type { GroupMeta, GroupStatistics, LeaderboardPage } from '../groups/reducer'

interface PositionRequest {
  clientId: string
  /** The company within which the position is counted. */
  groupId?: string
  progress?: string
  rankingType?: string
  subgroup?: boolean
  teamId?: string
  user?: Partial<User>
}

interface LeaderboardRequest {
  clientId: string
  /** The page, starting from 1. */
  current?: number
  hasTeamUserGroupRanking?: boolean
  perPage?: number
  progress?: string
  rankingType?: string
  subTeam?: boolean
  teamId?: string
}

/** Whether the rows of a leaderboard are groups, which are ranked by points per member. */
export const isGroupKind = (rankingType: string) =>
  ['groups', 'cities', 'countries'].includes(rankingType)

/** Loads leaderboards, and converts their rows for the store. Returns undefined after a failure. */
export const RankingStatisticsService = {
  getUserRootGroupStatistics: async (
    groupId: string,
    clientId: string,
  ): Promise<GroupStatistics | undefined> => {
    const answer = await readStatistics({ clientId, groupId, subgroup: false, ...currentMonth() })
    return (
      answer && {
        activitiesCount: answer.data.activitiesCount?.score || 0,
        duration: answer.data.duration?.score || 0,
        participants: answer.data.membersCount?.score || 0,
        points: answer.data.points?.score || 0,
      }
    )
  },

  getLeaderboard: ({
    clientId,
    current = 1,
    perPage = 20,
    progress = 'month',
    rankingType = 'groups',
    ...scope
  }: LeaderboardRequest) =>
    orNothing<LeaderboardPage>(async () => {
      const { request } = await rankingsApi.getLeaderBoard({
        clientId,
        rankingType,
        progress,
        limit: perPage,
        skip: (current - 1) * perPage,
        sort: isGroupKind(rankingType) ? '-pointsPerMembersCount' : '-points',
        ...currentMonth(),
        ...getScope(rankingType, scope),
      })
      const { data: body } = await request
      return { total: body.meta?.count ?? 0, teams: body.data ?? [] }
    }),

  /** Returns the position of a team for "groups", otherwise the member's. */
  getPosition: ({
    rankingType = 'groups',
    progress = 'month',
    groupId,
    teamId,
    user,
    ...request
  }: PositionRequest) =>
    orNothing<RankingMetric>(async () => {
      const isOfTeam = rankingType === 'groups'
      const sent = await rankingsApi.getLeaderBoardByGroupId({
        ...request,
        ...currentMonth(),
        rankingType,
        progress,
        groupId: (isOfTeam ? teamId : user?._id) as string,
        topParent: groupId,
        parent: isOfTeam ? groupId : undefined,
      })
      const { data } = await orNotRanked(sent)
      if (data === null) return {}
      return (isOfTeam ? data.pointsPerMembersCount : data.points) ?? {}
    }),

  getGroupMeta: ({
    parentId,
    teamId,
    clientId,
  }: {
    parentId: string
    teamId: string
    clientId: string
  }) =>
    orNothing<GroupMeta | undefined>(async () => {
      const { data } = await readRow({
        clientId,
        groupId: teamId,
        subgroup: true,
        ...currentMonth(),
      })
      const position: RankingMetric | undefined = await RankingStatisticsService.getPosition({
        clientId,
        groupId: parentId,
        teamId,
        subgroup: true,
      })
      return (
        position && {
          display: data.group ?? {},
          membersCount: data.membersCount?.score,
          pointsPerMembersCount: position,
        }
      )
    }),

  getUserGroupChallengeContribution: ({
    subgroup = true,
    ...query
  }: Pick<RowQuery, 'clientId' | 'groupId' | 'topParentChallenge' | 'challengeId' | 'subgroup'>) =>
    readStatistics({ ...query, subgroup }),

  getTeamChallengeContribution: async (clientId: string, groupId: string, challengeId: string) =>
    (await readStatistics({ clientId, groupId, challengeId, subgroup: true }))?.data,
}

/** Throws if a request has returned undefined, for callers that must treat this as a failure. */
export const required = <Result>(result: Result | undefined): Result => {
  if (result === undefined) throw new Error('The ranking could not be read')
  return result
}

type RowQuery = Parameters<typeof rankingsApi.getLeaderBoardByGroupId>[0]

const readRow = async (query: RowQuery) =>
  (await rankingsApi.getLeaderBoardByGroupId(query)).request

/** Rejects if the service's response contains no row. */
const readStatistics = async (query: RowQuery) => {
  const answer = await orNothing(() => readRow(query))
  if (answer !== undefined && !answer?.data) throw new Error('Statistics not found')
  return answer
}

const getScope = (
  rankingType: string,
  { teamId, subTeam, hasTeamUserGroupRanking }: Partial<LeaderboardRequest>,
) => {
  if (rankingType === 'groups') return { parent: teamId, subgroup: true }
  if (rankingType !== 'users') return {}
  return subTeam || hasTeamUserGroupRanking ? { group: teamId } : { topParent: teamId }
}

/** Returns this month, where January is 0. */
const currentMonth = () => {
  const today = new Date()
  return { month: today.getMonth(), year: today.getFullYear() }
}

const orNothing = <Result>(read: () => Promise<Result>): Promise<Result | undefined> =>
  read().catch(error => {
    console.warn('error', error)
    return undefined
  })
