import { Appearance } from 'react-native'
import { AsyncStorageConstants } from '@/config/storageKeys'
import { storage } from '@/device/storage'
import { ThemeModes, type ThemeMode } from '@/theme'

/** Returns the given mode, or else the stored one. */
export const getUserThemeMode = async (mode?: ThemeMode): Promise<ThemeMode | undefined> => {
  if (mode) return mode
  try {
    return ((await storage.getItem(AsyncStorageConstants.THEME)) as ThemeMode | null) ?? undefined
  } catch (error) {
    console.error('Error on getUserThemeMode', error)
  }
}

/**
 * Returns whether the application is dark. Without a stored mode it is light, whatever the device's
 * setting.
 */
export const getIsDarkMode = async (givenMode?: ThemeMode): Promise<boolean> => {
  const mode = await getUserThemeMode(givenMode)
  return mode === ThemeModes.SYSTEM
    ? Appearance.getColorScheme() === 'dark'
    : mode === ThemeModes.DARK
}
