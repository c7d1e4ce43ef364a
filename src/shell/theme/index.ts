export { useThemeContext } from '@/theme'
export { StatusBarArea } from './StatusBarArea'
export { ThemeProvider } from './ThemeProvider'
export { withThemeContext } from './withThemeContext'
