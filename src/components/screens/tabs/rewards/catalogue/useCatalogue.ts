import { useCallback, useEffect, useState } from 'react'
import { useSelector } from 'react-redux'
import { keepEqual } from '@/engine/utils/keepEqual'
import type { RatedReward } from '@/engine/utils/records'
import { getAreCoinsMissing, getStats, getStatsLoading, useQelStore } from '@/state'
import { getRewards } from '@/state/reward/actions'
import { useLatestGuard } from '@/utils/hooks'

interface Catalogue {
  /** `undefined` until a request has succeeded. */
  rewards?: RatedReward[]
  hasFailed?: boolean
  isRefreshing?: boolean
}

/**
 * Keeps the rewards of one tab, since the store contains only those of the tab that was loaded
 * last.
 */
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

  // The status of every reward depends on the member's coins.
  const areCoinsRead = useSelector(getStatsLoading) === false
  useEffect(() => {
    if (areCoinsRead) void load()
  }, [areCoinsRead, load])

  const refresh = async () => {
    setCatalogue(({ rewards }) => ({ rewards, isRefreshing: true }))
    // After a failed request, the store may still contain the coins from before a redemption.
    const haveCoinsFailed = getState().dashboardLoads.stats === 'failed'
    if (haveCoinsFailed || getAreCoinsMissing(getState())) await dispatch(getStats())
    await load()
  }
  return { ...catalogue, refresh }
}
