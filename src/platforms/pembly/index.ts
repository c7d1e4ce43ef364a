export { pemblyTheme } from './theme'
