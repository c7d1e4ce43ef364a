export { corvidAssets } from './assets'
export { corvidContexts } from './contexts'
export { corvidNavigator } from './navigator'
export { corvidTheme } from './theme'
