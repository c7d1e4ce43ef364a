import { dayjs } from '@/config/dates'
import type { ScheduleSettings } from './backgroundTaskTypes'
import { simulate } from './simulation'
import type { StepDay } from './stepStoreTypes'

interface SimulatedWorkout {
  type: string
  /** Anything that `Date` reads. */
  start: string
  /** seconds */
  duration: number
  /** metres */
  distance?: number
}

/** What a browser holds in place of a phone's health store and scheduler. */
interface SimulatedPhone {
  /** By day, "YYYY-MM-DD". */
  steps: Record<string, number>
  workouts: SimulatedWorkout[]
  /** The outcome of a request for health data. */
  consent: 'granted' | 'foregroundOnly' | 'cancelled' | 'unavailable'
  wasAsked: boolean
  failingReads: number
  schedule?: ScheduleSettings
  hasDeliveries?: boolean
  /** The other applications on the phone. */
  apps?: string[]
}

const KEY = 'simulatedPhone'

export const phone: SimulatedPhone = {
  steps: {},
  workouts: [],
  consent: 'granted',
  wasAsked: false,
  failingReads: 0,
  ...readKept(),
}

/** The change outlives a reload of the page, unless the browser blocks site data. */
export const changePhone = (change: Partial<SimulatedPhone>): void => {
  Object.assign(phone, change)
  try {
    localStorage.setItem(KEY, JSON.stringify(phone))
  } catch {
    // The browser blocks site data, or a unit test has none.
  }
}

export const mayRead = (): boolean =>
  phone.wasAsked && (phone.consent === 'granted' || phone.consent === 'foregroundOnly')

/** Throws where a phone would refuse the read. */
export const beginRead = (isInFront: boolean): void => {
  if (phone.failingReads > 0) {
    changePhone({ failingReads: phone.failingReads - 1 })
    throw new Error('The health store cannot be read')
  }
  if (!isInFront && phone.consent === 'foregroundOnly') {
    throw new Error('The health store cannot be read in the background')
  }
}

/** In the order of the calendar, both ends included. */
export const getStepsBetween = (start: string, end?: string): StepDay[] => {
  const [first = '', last = ''] = [start, end].map(moment => dayjs(moment).format('YYYY-MM-DD'))
  return Object.entries(phone.steps)
    .filter(([date]) => date >= first && date <= last)
    .sort()
    .map(([date, value]) => ({ date, value }))
}

if (__DEV__ || process.env.EXPO_PUBLIC_TEST_BUILD) {
  simulate({
    /** `device.setSteps('2026-05-01', 8200)` */
    setSteps: (day: string, count: number) =>
      changePhone({ steps: { ...phone.steps, [day]: count } }),
    /** `device.addWorkout({ type: 'Running', start: '2026-05-01T18:30', duration: 1800 })` */
    addWorkout: (workout: SimulatedWorkout) => {
      const start = new Date(workout.start).toISOString()
      changePhone({ workouts: [...phone.workouts, { ...workout, start }] })
    },
    setHealthConsent: (consent: SimulatedPhone['consent']) => changePhone({ consent }),
    /** `device.setInstalledApps(['instagram', 'facebook', 'twitter'])` */
    setInstalledApps: (apps: string[]) => changePhone({ apps }),
    failHealthReads: (times = 1) => changePhone({ failingReads: times }),
  })
}

function readKept(): Partial<SimulatedPhone> {
  try {
    return JSON.parse(localStorage.getItem(KEY) ?? '{}')
  } catch {
    return {}
  }
}
