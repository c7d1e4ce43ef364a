export { marvoAssets } from './assets'
export { marvoContexts } from './contexts'
export { marvoNavigator } from './navigator'
export { marvoTheme } from './theme'
