export { useThemeContext } from '@/theme'
export { ThemeProvider } from './ThemeProvider'
export { withStatusBar } from './withStatusBar'
export { withThemeContext } from './withThemeContext'
