export { braskAssets } from './assets'
export { braskContexts } from './contexts'
export { braskNavigator } from './navigator'
export { braskTheme } from './theme'
