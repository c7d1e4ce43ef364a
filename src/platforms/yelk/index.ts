export { yelkAssets } from './assets'
export { yelkContexts } from './contexts'
export { yelkNavigator } from './navigator'
export { yelkTheme } from './theme'
