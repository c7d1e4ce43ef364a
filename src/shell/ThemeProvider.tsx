import { useCallback, useEffect, useMemo, useRef, useState, type ReactNode } from 'react'
import { useColorScheme } from 'react-native'
import { AsyncStorageConstants } from '@/config/storageKeys'
import { storage } from '@/device/storage'
import { registerTheme, ThemeContext, type EditionTheme, type ThemeMode } from '@/theme'
import { getIsDarkMode, getUserThemeMode } from '@/utils/themeMode'

interface ThemeProviderProps {
  editionTheme: EditionTheme
  children: ReactNode
}

/** Owns the theme mode: registers the edition's theme in light or dark and tells who draws with it. */
export const ThemeProvider = ({ editionTheme, children }: ThemeProviderProps) => {
  const [applied, setApplied] = useState<{ isDark: boolean; userThemeMode?: ThemeMode }>({
    isDark: false,
  })
  const lastRequest = useRef(0)

  const setColorScheme = useCallback(
    async (requestedMode?: ThemeMode) => {
      const request = ++lastRequest.current
      const userThemeMode = await getUserThemeMode(requestedMode)
      const isDark = await getIsDarkMode(userThemeMode)
      if (request !== lastRequest.current) return
      if (userThemeMode) {
        storage.setItem(AsyncStorageConstants.THEME, userThemeMode).catch(() => {})
      }
      // Together, or the screens would be drawn half light and half dark for a moment.
      registerTheme(editionTheme, isDark)
      setApplied({ isDark, userThemeMode })
    },
    [editionTheme],
  )

  const deviceScheme = useColorScheme()
  useEffect(() => {
    setColorScheme()
  }, [setColorScheme, deviceScheme])

  const value = useMemo(() => ({ ...applied, setColorScheme }), [applied, setColorScheme])
  return <ThemeContext.Provider value={value}>{children}</ThemeContext.Provider>
}
