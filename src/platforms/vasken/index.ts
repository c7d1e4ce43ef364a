export { vaskenTheme } from './theme'
