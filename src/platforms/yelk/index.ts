export { yelkTheme } from './theme'
