export { ostrelTheme } from './theme'
