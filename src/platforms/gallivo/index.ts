export { gallivoTheme } from './theme'
