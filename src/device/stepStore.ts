import { isInFront } from './appState'
import { askInTurn } from './askInTurn'
import { openOutside } from './openOutside'
import {
  AUTH_GOOGLE_FIT_CANCELLED,
  NOT_IN_FRONT,
  STEP_STORE_MISSING,
  toSources,
  type StepAuthorization,
  type StepStore,
} from './stepStoreTypes'

type Library = typeof import('react-native-health-connect')

// Not `import()`: nothing here may wait for a timer, which stands still in the background.
const loadLibrary = (): Library => require('react-native-health-connect')

/** Health Connect. */
export const stepStore: StepStore = {
  async authorize() {
    try {
      const store = await openStore()
      if (includesSteps(await store.getGrantedPermissions())) return { success: true }
      return await askInTurn(() => askForSteps(store))
    } catch (error) {
      return { success: false, message: error instanceof Error ? error.message : String(error) }
    }
  },

  isGranted: () =>
    openStore()
      .then(store => store.getGrantedPermissions())
      .then(includesSteps, () => false),

  async getDailyStepCountSamples({ startDate, endDate }) {
    const store = await openStore()
    const days = await store.aggregateGroupByPeriod({
      recordType: 'Steps',
      timeRangeFilter: { operator: 'between', startTime: startDate, endTime: endDate },
      timeRangeSlicer: { period: 'DAYS', length: 1 },
    })
    // `startTime` is a local time, without a zone.
    return toSources(
      days.map(({ startTime, result }) => ({
        date: startTime.slice(0, 10),
        value: result.COUNT_TOTAL,
      })),
    )
  },

  openSettings: () => loadLibrary().openHealthConnectSettings(),

  openStorePage: () => openOutside('market://details?id=com.google.android.apps.healthdata'),
}

/** Checks for Health Connect before every use, since it may have been installed or removed. */
const openStore = async () => {
  const library = loadLibrary()
  const isThere = (await library.getSdkStatus()) === library.SdkAvailabilityStatus.SDK_AVAILABLE
  if (!isThere || !(await library.initialize())) throw new Error(STEP_STORE_MISSING)
  return library
}

const askForSteps = async (store: Library): Promise<StepAuthorization> => {
  // Asking for permissions ends a process that has no screen.
  if (!isInFront()) return { success: false, message: NOT_IN_FRONT }
  await store.requestPermission([
    { accessType: 'read', recordType: 'Steps' },
    { accessType: 'read', recordType: 'BackgroundAccessPermission' },
  ])
  return includesSteps(await store.getGrantedPermissions())
    ? { success: true }
    : { success: false, message: AUTH_GOOGLE_FIT_CANCELLED }
}

const includesSteps = (permissions: { accessType: string; recordType: string }[]) =>
  permissions.some(({ accessType, recordType }) => accessType === 'read' && recordType === 'Steps')
