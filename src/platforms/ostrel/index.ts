export { ostrelAssets } from './assets'
export { ostrelContexts } from './contexts'
export { ostrelNavigator } from './navigator'
export { ostrelTheme } from './theme'
