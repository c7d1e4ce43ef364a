export { corvidOnboarding } from './onboarding'
export { corvidTheme } from './theme'
