import { useCallback, useEffect, useState } from 'react'
import { leaderboardActions } from '@/engine/store'
import type { LeaderboardFilters } from '@/engine/utils/filters'
import { useQelDispatch } from '@/state'
import { isOfMembers, type LeaderboardInputs, type LeaderboardSetUp } from './setUp'

interface SubGroup {
  _id: string
  name?: string
}

/** A level that has been left for a deeper one. */
interface DrillDownEntry extends Pick<LeaderboardFilters, 'calculationMethod' | 'grouping'> {
  subGroup?: SubGroup
}

/** All that says which ranking is shown, in one record: a change of any part is one load. */
export type Level = ReturnType<LeaderboardSetUp['apply']> & {
  subGroup?: SubGroup
  above: DrillDownEntry[]
}

/** The view's own filters and its way down through the groups. The store only hands them to the next view. */
export const useLevels = (
  { apply, getNextGrouping, start }: LeaderboardSetUp,
  { isTeamChallenge, leaderboardType }: LeaderboardInputs,
) => {
  const dispatch = useQelDispatch()
  const [level, setLevel] = useState<Level>({ ...start, above: [] })
  const { above, filters, subGroup } = level

  useEffect(() => {
    dispatch(leaderboardActions.setLeaderboardFilters(leaderboardType, { ...filters }))
  }, [dispatch, filters, leaderboardType])

  /** Gives the filters as they have been applied. */
  const applyFilters = (chosen: LeaderboardFilters) => {
    const applied = apply(chosen, subGroup?._id)
    setLevel({ ...level, ...applied })
    return applied.filters
  }

  /** False where no level lies below. */
  const goDown = useCallback(
    (group: SubGroup) => {
      const { calculationMethod, grouping } = filters
      const next = getNextGrouping(grouping)
      if (!next) return false
      const method = isTeamChallenge || isOfMembers(next) ? 'total' : calculationMethod
      setLevel({
        ...apply({ ...filters, grouping: next, calculationMethod: method }, group._id),
        above: [...above, { calculationMethod, grouping, subGroup }],
        subGroup: group,
      })
      return true
    },
    [above, apply, filters, getNextGrouping, isTeamChallenge, subGroup],
  )

  const goUp = () => {
    const { subGroup: group, ...left } = above.at(-1) ?? {}
    setLevel({
      ...apply({ ...filters, ...left }, group?._id),
      above: above.slice(0, -1),
      subGroup: group,
    })
  }

  return { applyFilters, goDown, goUp: above.length ? goUp : undefined, level }
}
