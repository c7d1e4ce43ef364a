/** What the screens that start runs take from here. */
export { importHealthData } from './healthImport'
export { isRunOwed } from './runQueue'
export { stopBackgroundFetch } from './schedule'
export { catchUpSteps, startStepTracking } from './stepTracker'
