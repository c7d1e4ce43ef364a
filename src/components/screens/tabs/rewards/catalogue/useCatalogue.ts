import { useCallback, useEffect, useState } from 'react'
import { useSelector } from 'react-redux'
import { keepEqual } from '@/engine/utils/keepEqual'
import type { RatedReward } from '@/engine/utils/records'
import { getAreCoinsMissing, getStats, getStatsLoading, useQelStore } from '@/state'
import { getRewards } from '@/state/reward/actions'
import { useLatestGuard } from '@/utils/hooks'

interface Catalogue {
  /** Absent until a search has been answered. */
  rewards?: RatedReward[]
  hasFailed?: boolean
  isRefreshing?: boolean
}

/** A grid's own copy of its rewards: the store lists only those of the tab that searched last. */
export const useCatalogue = (category: string) => {
  const { dispatch, getState } = useQelStore()
  const [catalogue, setCatalogue] = useState<Catalogue>({})
  const loads = useLatestGuard()

  const load = useCallback(async () => {
    const isLatest = loads.begin()
    const answer = await dispatch(getRewards(category))
    if (!isLatest()) return
    setCatalogue(held =>
      keepEqual(held, {
        rewards: answer?.rewards.filter(({ hide }) => !hide) ?? held.rewards,
        hasFailed: !answer,
      }),
    )
  }, [category, dispatch, loads])

  // Every status depends on the coins.
  const areCoinsRead = useSelector(getStatsLoading) === false
  useEffect(() => {
    if (areCoinsRead) void load()
  }, [areCoinsRead, load])

  const refresh = async () => {
    setCatalogue(({ rewards }) => ({ rewards, isRefreshing: true }))
    // After a failed read the balance may be that from before a redemption.
    const haveCoinsFailed = getState().dashboardLoads.stats === 'failed'
    if (haveCoinsFailed || getAreCoinsMissing(getState())) await dispatch(getStats())
    await load()
  }
  return { ...catalogue, refresh }
}
