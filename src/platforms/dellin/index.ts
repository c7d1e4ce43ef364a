export { dellinOnboarding } from './onboarding'
export { dellinTheme } from './theme'
