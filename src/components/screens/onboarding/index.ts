/** What other flows show of the onboarding. */
export { IncompatibleAppsList } from './connectApps/IncompatibleAppsList'
