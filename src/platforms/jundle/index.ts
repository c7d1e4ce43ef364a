export { jundleAssets } from './assets'
export { jundleContexts } from './contexts'
export { jundleNavigator } from './navigator'
export { jundleTheme } from './theme'
