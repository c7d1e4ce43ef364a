export { fennrowAssets } from './assets'
export { fennrowContexts } from './contexts'
export { fennrowNavigator } from './navigator'
export { fennrowTheme } from './theme'
