import { createContext, useContext } from 'react'

/** What a member can choose. "system" follows the device. */
export const ThemeModes = { SYSTEM: 'system', LIGHT: 'light', DARK: 'dark' } as const

export type ThemeMode = (typeof ThemeModes)[keyof typeof ThemeModes]

export interface ThemeContextValue {
  isDark: boolean
  /** The mode that was applied last, or undefined if none is stored. */
  userThemeMode?: ThemeMode
  setColorScheme: (mode: ThemeMode) => void
}

/** Provided by the theme-mode provider of the shell. */
export const ThemeContext = createContext<ThemeContextValue>({
  isDark: false,
  setColorScheme: () => {},
})

export const useThemeContext = () => useContext(ThemeContext)
