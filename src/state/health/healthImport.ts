import { UserAppsConstants } from '@/engine/utils/connectedApps'
import { getUserApps as loadUserApps, updateUserApp } from '../apps/actions'
import { getUserApps, userHasApp } from '../apps/selectors'
import { createHealthActivity } from './createActivities'
import { getDailyCount, getWorkoutDetails, hasHealthAnswer, initHealthKit } from './healthKit'
import { processHealthActivities } from './processActivities'
import { claimPhone, getImportStart } from './ranges'
import { carryRecords, runForMember } from './run'
import { INCOMPLETE, NOTHING_TO_DO } from './runQueue'

const { APPLE } = UserAppsConstants

/** The kinds of health data that the edition reads. */
export interface HealthKinds {
  hasHealthStepCount?: boolean
  hasHealthWorkouts?: boolean
}

/** Sends the steps and workouts since the last pull to the server. For iOS only. */
export const importHealthData = (kinds: HealthKinds) =>
  runForMember((userId, signal) => async (dispatch, getState) => {
    const isConnected = Boolean(userHasApp({ appName: APPLE })(getState()))
    try {
      if (!isConnected && !(await hasHealthAnswer())) return NOTHING_TO_DO
      await initHealthKit(kinds.hasHealthStepCount, kinds.hasHealthWorkouts)
      if (!(await hasHealthAnswer()) || signal.aborted) return INCOMPLETE

      const startDate = getImportStart(getUserApps(getState()), await claimPhone(userId))
      const isComplete = await carryRecords(
        {
          read: () => readRecords(kinds, startDate),
          post: record => dispatch(createHealthActivity(record, APPLE, { signal })),
          onAccepted: async records => {
            dispatch(processHealthActivities(records))
            // The server has created the connection with the first record.
            if (!isConnected) await dispatch(loadUserApps({ signal }))
          },
          movePullDate: lastAt => dispatch(updateUserApp(APPLE, lastAt, { signal })),
        },
        signal,
      )
      return { isComplete }
    } catch (error) {
      console.error('fetchHealthData error', error)
      return INCOMPLETE
    }
  })

const readRecords = async (kinds: HealthKinds, startDate: string) => {
  let isWhole = true
  const onFailure = (error: unknown) => {
    isWhole = false
    console.warn('No HK data found', error)
  }
  const [days, workouts] = await Promise.all([
    kinds.hasHealthStepCount ? getDailyCount({ startDate, onFailure }) : [],
    kinds.hasHealthWorkouts ? getWorkoutDetails({ startDate, onFailure }) : [],
  ])
  return { records: [...days.filter(({ value }) => value > 0), ...workouts], isWhole }
}
