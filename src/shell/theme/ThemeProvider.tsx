import { useCallback, useEffect, useMemo, useRef, useState, type ReactNode } from 'react'
import { useColorScheme } from 'react-native'
import { useSelector } from 'react-redux'
import { AsyncStorageConstants } from '@/config/storageKeys'
import { storage } from '@/device/storage'
import { getConnectedUser, injectUpdateUser, type InputsOf } from '@/state'
import { registerTheme, ThemeContext, ThemeModes, type EditionTheme, type ThemeMode } from '@/theme'
import { getIsDarkMode, getUserThemeMode } from '@/utils/themeMode'

interface ThemeProviderProps extends Pick<InputsOf<typeof injectUpdateUser>, 'updateUserSettings'> {
  editionTheme: EditionTheme
  children: ReactNode
}

/** The time from the registration of a theme until the screens render with it, in milliseconds. */
const PAUSE = 100

/** Provides the theme mode, and registers the edition's theme for light or dark mode. */
const Provider = ({ children, editionTheme, updateUserSettings }: ThemeProviderProps) => {
  const deviceScheme = useColorScheme()
  const [applied, setApplied] = useState<{ isDark: boolean; userThemeMode?: ThemeMode }>({
    isDark: deviceScheme === 'dark',
  })
  const lastRequest = useRef(0)

  const setColorScheme = useCallback(
    async (requestedMode?: ThemeMode) => {
      const request = ++lastRequest.current
      const userThemeMode = await getUserThemeMode(requestedMode)
      const isDark = await getIsDarkMode(userThemeMode ?? ThemeModes.LIGHT)
      // The member has chosen another mode in the meantime.
      if (request !== lastRequest.current) return
      if (userThemeMode) {
        storage.setItem(AsyncStorageConstants.THEME, userThemeMode).catch(() => {})
      }
      registerTheme(editionTheme, isDark)
      // Both values change in one update, since a render in between would mix the two modes.
      setTimeout(() => setApplied({ isDark, userThemeMode }), PAUSE)
    },
    [editionTheme],
  )
  useEffect(() => {
    setColorScheme()
  }, [deviceScheme, setColorScheme])

  const { isDark } = applied
  const userId = useSelector(getConnectedUser)._id
  useEffect(() => {
    if (userId) updateUserSettings({ appearance: isDark ? 'dark' : 'light' })
  }, [isDark, updateUserSettings, userId])

  const value = useMemo(() => ({ ...applied, setColorScheme }), [applied, setColorScheme])
  return <ThemeContext.Provider value={value}>{children}</ThemeContext.Provider>
}

export const ThemeProvider = injectUpdateUser(Provider)
