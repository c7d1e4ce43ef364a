import { rankingsApi } from '@/engine/api'
import type { RankingMetric, User } from '@/engine/utils/records'
import type { GroupMeta } from '../groups/reducer'

interface PositionRequest {
  clientId: string
  /** The company within which places are counted. */
  groupId?: string
  progress?: string
  rankingType?: string
  subgroup?: boolean
  teamId?: string
  user?: Partial<User>
}

/** Turns rows of leaderboards into the records of the store. A failed read gives nothing. */
export const RankingStatisticsService = {
  /** The place of a team for "groups", else that of the member. */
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
      const { data } = await readRow({
        ...request,
        ...currentMonth(),
        rankingType,
        progress,
        groupId: (isOfTeam ? teamId : user?._id) as string,
        topParent: groupId,
        parent: isOfTeam ? groupId : undefined,
      })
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
}

const readRow = async (...query: Parameters<typeof rankingsApi.getLeaderBoardByGroupId>) =>
  (await rankingsApi.getLeaderBoardByGroupId(...query)).request

/** January is 0. */
const currentMonth = () => {
  const today = new Date()
  return { month: today.getMonth(), year: today.getFullYear() }
}

const orNothing = <Result>(read: () => Promise<Result>): Promise<Result | undefined> =>
  read().catch(error => {
    console.warn('error', error)
    return undefined
  })
