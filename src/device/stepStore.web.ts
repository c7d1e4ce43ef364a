import { isInFront } from './appState'
import { beginRead, changePhone, getStepsBetween, mayRead, phone } from './simulatedPhone'
import {
  AUTH_GOOGLE_FIT_CANCELLED,
  NOT_IN_FRONT,
  STEP_STORE_MISSING,
  toSources,
  type StepStore,
} from './stepStoreTypes'

/** Used only when the page's URL selects Android, with `?os=android`. */
export const stepStore: StepStore = {
  async authorize() {
    if (phone.consent === 'unavailable') return { success: false, message: STEP_STORE_MISSING }
    if (mayRead()) return { success: true }
    if (!isInFront()) return { success: false, message: NOT_IN_FRONT }
    changePhone({ wasAsked: true })
    return mayRead() ? { success: true } : { success: false, message: AUTH_GOOGLE_FIT_CANCELLED }
  },

  isGranted: async () => mayRead(),

  async getDailyStepCountSamples({ startDate, endDate }) {
    if (!mayRead()) throw new Error('The permission to read steps is missing')
    beginRead(isInFront())
    return toSources(getStepsBetween(startDate, endDate))
  },

  openSettings: () => console.info('The phone opens the settings of Health Connect.'),

  openStorePage: () => console.info('The phone opens the store page of Health Connect.'),
}
