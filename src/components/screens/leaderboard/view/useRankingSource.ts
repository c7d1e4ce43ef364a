import { useMemo, useReducer } from 'react'
import type { GroupingValue } from '@/engine/utils/filters'
import type { injectRankingsActions, InputsOf } from '@/state'
import { useGetChallengeMixpanelProps } from '@/state/challenge'
import { mixpanelEvents, MixpanelService } from '@/tracking'
import type { Level } from './useLevels'
import { PAGE_SIZE, type RankingSource } from './useRankingPages'

interface Question extends InputsOf<typeof injectRankingsActions> {
  challengeId?: string
  clientId: string
  level: Level
  ownGroupId?: string
  search?: string
  userId?: string
}

/**
 * Returns the requests of the current ranking. Another ranking and `refresh` both create a new
 * `source`, which loads the rows again.
 */
export const useRankingSource = ({
  challengeId,
  clientId,
  getLeaderBoard,
  getLeaderBoardByGroupId,
  getLeaderBoardByUserId,
  level,
  ownGroupId: groupId,
  search,
  userId,
}: Question) => {
  const challenge = useGetChallengeMixpanelProps({ challengeId })
  const reads = useMemo((): RankingSource => {
    const { filters, query, subGroup } = level
    const request = { ...query, clientId }
    return {
      readPage: skip => getLeaderBoard({ ...request, limit: PAGE_SIZE, search, skip }),
      readOwnRow: () => {
        if (query.rankingType === 'groups') {
          return groupId ? getLeaderBoardByGroupId({ ...request, groupId }) : undefined
        }
        return userId ? getLeaderBoardByUserId({ ...request, userId }) : undefined
      },
      onPageShown: () => {
        if (!challengeId) return
        MixpanelService.track(mixpanelEvents.CHALLENGE_LEADERBOARD_VIEWED, {
          ...challenge,
          level: groupingLevelLabels[filters.grouping as GroupingValue],
          teamCode: subGroup?._id,
          teamName: subGroup?.name,
        })
      },
    }
  }, [
    challenge,
    challengeId,
    clientId,
    getLeaderBoard,
    getLeaderBoardByGroupId,
    getLeaderBoardByUserId,
    groupId,
    level,
    search,
    userId,
  ])

  const [round, refresh] = useReducer((count: number) => count + 1, 0)
  const source = useMemo(() => ({ ...reads, round }), [reads, round])
  return { refresh, source }
}

const groupingLevelLabels = {
  groupsTopParent: 'all top parent teams',
  groupsChildren: 'all teams within top parent',
  allGroupsChildren: 'all teams',
  users: 'team users',
  allUsers: 'all users',
} satisfies Record<GroupingValue, string>
