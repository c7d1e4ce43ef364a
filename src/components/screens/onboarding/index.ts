/** The part of the onboarding that other screens use. */
export { IncompatibleAppsList } from './connectApps/IncompatibleAppsList'
