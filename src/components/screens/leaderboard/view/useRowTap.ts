import { useCallback } from 'react'
import { ScreenNames } from '@/config/routes'
import { GroupingValues } from '@/engine/utils/filters'
import { useOpenScreen } from '@/shell/navigation'
import { getHasGroupRestriction, getUserParentGroupId, getUserSubTeam, useQelStore } from '@/state'
import type { TappedRow } from '../ranking/LeaderboardRankingRow'
import type { LeaderboardInputs } from './setUp'
import type { useLevels } from './useLevels'

/** Opens the profile for a press on a member's row, and the level below for a group's row. */
export const useRowTap = (
  { isTeamChallenge, teamId }: LeaderboardInputs,
  { goDown, level: { filters, query } }: ReturnType<typeof useLevels>,
  onGoneDown: () => void,
) => {
  const store = useQelStore()
  const openScreen = useOpenScreen()
  const isOpenToAll =
    Boolean(teamId || isTeamChallenge) || filters.grouping === GroupingValues.USERS
  const isOfGroups = query.rankingType === 'groups'

  return useCallback(
    ({ currentRowId: id, currentRowParentId, isActiveUser, teamName }: TappedRow) => {
      if (!id) return
      const state = store.getState()
      const isOwn = [getUserSubTeam(state)?._id, getUserParentGroupId(state)].some(
        own => own && (own === id || own === currentRowParentId),
      )
      if (getHasGroupRestriction(state) && !isOwn && !isOpenToAll) return

      if (isOfGroups) {
        if (goDown({ _id: id, name: teamName })) onGoneDown()
      } else if (isActiveUser) {
        openScreen(ScreenNames.PROFILE, { userId: id })
      }
    },
    [goDown, isOfGroups, isOpenToAll, onGoneDown, openScreen, store],
  )
}
