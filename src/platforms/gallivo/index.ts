export { gallivoAssets } from './assets'
export { gallivoContexts } from './contexts'
export { gallivoNavigator } from './navigator'
export { gallivoTheme } from './theme'
