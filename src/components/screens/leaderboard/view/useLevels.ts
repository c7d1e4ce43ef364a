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

/**
 * Everything that determines the ranking. It is a single state, so that changing several parts
 * loads the ranking only once.
 */
export type Level = ReturnType<LeaderboardSetUp['apply']> & {
  subGroup?: SubGroup
  above: DrillDownEntry[]
}

/**
 * Keeps the view's filters, and the levels that the member has opened. The store only passes the
 * filters on to the next view.
 */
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

  /** Returns the filters as they have been applied. */
  const applyFilters = (chosen: LeaderboardFilters) => {
    const applied = apply(chosen, subGroup?._id)
    setLevel({ ...level, ...applied })
    return applied.filters
  }

  /** Returns false if there is no level below. */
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
