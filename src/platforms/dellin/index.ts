export { dellinTheme } from './theme'
