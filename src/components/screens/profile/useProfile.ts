import { useEffect, useState } from 'react'
import type { User } from '@/engine/utils/records'
import type { ActivitiesStats, injectProfile, injectUser, InputsOf } from '@/state'
import { useLatestGuard } from '@/utils/hooks'
import { getUserGroupParams } from '@/utils/members'
import type { Period } from './ProfilePeriodFilter'

type Inputs = InputsOf<typeof injectProfile> &
  Pick<InputsOf<typeof injectUser>, 'getUserById' | 'user'> & { userId: string }

interface Loaded {
  /** Another member's record. */
  other?: User
  period: Period
  /** `undefined` after a failure. */
  stats?: ActivitiesStats
  status: 'loading' | 'refreshing' | 'idle'
}

/** Loads a member's record and figures. Only the result of the latest load is used. */
export const useProfile = (inputs: Inputs) => {
  const { getUserActivitiesStats, getUserById, refreshProfile, user, userId } = inputs
  const [{ other, ...loaded }, setLoaded] = useState<Loaded>({ period: 'month', status: 'loading' })
  const loads = useLatestGuard()
  const member = userId === user._id ? (user as User) : other

  const load = async (cause: 'opening' | 'period' | 'pull', period = loaded.period) => {
    const isLatest = loads.begin()
    const keep = (change: Partial<Loaded>) => {
      if (isLatest()) setLoaded(held => ({ ...held, ...change }))
    }
    keep({ period, status: cause === 'pull' ? 'refreshing' : 'loading' })
    if (member && cause === 'period') {
      return keep({ stats: await getUserActivitiesStats(userId, period), status: 'idle' })
    }

    const record = member ?? ((await getUserById(userId)) as User | undefined)
    if (!isLatest()) return
    if (!record?._id) return keep({ status: 'idle' })
    if (!member) keep({ other: record })
    const groupParams = getUserGroupParams({ user: record, params: ['groupId', 'parentId'] })
    const { userActivities } = await refreshProfile({ userId, startAt: period, groupParams })
    keep({ stats: userActivities, status: 'idle' })
  }

  useEffect(() => {
    load('opening')
    // Runs only once, since each member has a profile of their own, through the screen's `key`.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [])

  return { ...loaded, member, load }
}
