export { lottelAssets } from './assets'
export { lottelContexts } from './contexts'
export { lottelNavigator } from './navigator'
export { lottelTheme } from './theme'
