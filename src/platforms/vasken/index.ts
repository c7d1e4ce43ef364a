export { vaskenAssets } from './assets'
export { vaskenContexts } from './contexts'
export { vaskenNavigator } from './navigator'
export { vaskenTheme } from './theme'
