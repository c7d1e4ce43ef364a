export { pemblyAssets } from './assets'
export { pemblyContexts } from './contexts'
export { pemblyNavigator } from './navigator'
export { pemblyTheme } from './theme'
