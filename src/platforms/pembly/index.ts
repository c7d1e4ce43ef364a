export { pemblyOnboarding } from './onboarding'
export { pemblyTheme } from './theme'
