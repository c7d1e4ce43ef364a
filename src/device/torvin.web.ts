import { dayjs } from '@/config/dates'
import { isInFront } from './appState'
import { beginRead, changePhone, getStepsBetween, mayRead, phone } from './simulatedPhone'
import { simulate } from './simulation'
import { Permissions, toDailyCount, toLocalText, type HealthBridge } from './torvinTypes'

const listeners = new Set<() => void>()

if (__DEV__ || process.env.EXPO_PUBLIC_TEST_BUILD) {
  simulate({
    deliverHealthData: () => {
      if (isInFront() || phone.hasDeliveries) listeners.forEach(tell => tell())
    },
  })
}

/** Used only when the page's URL selects iOS, with `?os=ios`. Refused data reads as empty. */
export const Torvin: HealthBridge = {
  Permissions,

  async getHealthKitPermissions({ read }, withBackgroundDelivery) {
    if (!read.length || phone.consent === 'unavailable') return false
    changePhone({ wasAsked: true, ...(withBackgroundDelivery && { hasDeliveries: true }) })
    return true
  },

  async getDailyCount(startDate) {
    beginRead(isInFront())
    return (mayRead() ? getStepsBetween(startDate) : []).map(({ date, value }) =>
      toDailyCount('Walking', dayjs(date).toDate(), value),
    )
  },

  async getWorkout(startDate) {
    beginRead(isInFront())
    return (mayRead() ? phone.workouts : [])
      .filter(({ start }) => start >= startDate)
      .map(workout => ({
        ...workout,
        type: workout.type === 'Walking' ? 'Hiking' : workout.type,
        startDate: toLocalText(workout.start),
      }))
  },

  addListener(_event, listener) {
    listeners.add(listener)
    return () => void listeners.delete(listener)
  },

  stopDeliveries: async () => changePhone({ hasDeliveries: false }),
}
