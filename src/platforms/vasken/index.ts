export { vaskenOnboarding } from './onboarding'
export { vaskenTheme } from './theme'
