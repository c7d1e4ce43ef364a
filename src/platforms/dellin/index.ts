export { dellinAssets } from './assets'
export { dellinContexts } from './contexts'
export { dellinNavigator } from './navigator'
export { dellinTheme } from './theme'
