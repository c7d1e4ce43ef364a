export { morvishAssets } from './assets'
export { morvishContexts } from './contexts'
export { morvishNavigator } from './navigator'
export { morvishTheme } from './theme'
