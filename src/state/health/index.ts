/** The exports for screens that start sending health data. */
export { importHealthData } from './healthImport'
export { isRunOwed } from './runQueue'
export { stopBackgroundFetch } from './schedule'
export { catchUpSteps, startStepTracking } from './stepTracker'
