export { corvidTheme } from './theme'
