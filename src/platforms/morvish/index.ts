export { morvishTheme } from './theme'
