/** The parts of the activities that the home tab, the challenges and the onboarding use. */
export { ActivityDetailsModal } from './ActivityDetailsModal'
export { ActivitySectionList } from './ActivitySectionList'
export { CreateActivityModal } from './CreateActivityModal'
export { useActivityDetails } from './useActivityDetails'
export { useSportGradients } from './useSportGradients'
export { withHealthImport } from './withHealthImport'
export { withStepTracker } from './withStepTracker'
