export { jundleTheme } from './theme'
