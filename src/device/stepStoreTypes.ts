/** The steps of one day of the phone's calendar. */
export interface StepDay {
  /** "YYYY-MM-DD" */
  date: string
  value: number
}

export interface StepSource {
  /** The application that wrote the steps, then ":" and its stream where it has one. */
  source: string
  steps: StepDay[]
}

/** ISO texts. The start is a local midnight: the days are cut from there. */
export interface StepRange {
  startDate: string
  endDate: string
}

export interface StepAuthorization {
  success: boolean
  /** Why the steps cannot be read. */
  message?: string
}

/** Android's health store. */
export interface StepStore {
  /** Asks the member where the permission is missing. Never rejects. */
  authorize: () => Promise<StepAuthorization>
  /** Asks nobody. Never rejects. */
  isGranted: () => Promise<boolean>
  /** No source when no day has steps. Rejects when the store cannot be read. */
  getDailyStepCountSamples: (range: StepRange) => Promise<StepSource[]>
  /** Opens the settings in which a refused permission can still be granted. */
  openSettings: () => void
  /** Opens the page on which Health Connect can be installed. */
  openStorePage: () => void
}

/** The store's own total, in which the steps of phone and watch count once. */
export const ESTIMATED_STEPS = 'com.google.android.gms:estimated_steps'

export const AUTH_GOOGLE_FIT_CANCELLED = 'Authorization cancelled'
export const STEP_STORE_MISSING = 'Health Connect is not available'
export const NOT_IN_FRONT = 'Nobody can be asked in the background'

export const toSources = (days: StepDay[]): StepSource[] => {
  const steps = days.filter(({ value }) => value > 0)
  return steps.length ? [{ source: ESTIMATED_STEPS, steps }] : []
}
