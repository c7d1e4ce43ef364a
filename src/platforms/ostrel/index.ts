export { ostrelOnboarding } from './onboarding'
export { ostrelTheme } from './theme'
