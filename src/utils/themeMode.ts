import { Appearance } from 'react-native'
import { AsyncStorageConstants } from '@/config/storageKeys'
import { storage } from '@/device/storage'
import { ThemeModes, type ThemeMode } from '@/theme'

/** The given mode, else the stored one. */
export const getUserThemeMode = async (mode?: ThemeMode): Promise<ThemeMode | undefined> => {
  if (mode) return mode
  try {
    return ((await storage.getItem(AsyncStorageConstants.THEME)) as ThemeMode | null) ?? undefined
  } catch (error) {
    console.error('Error on getUserThemeMode', error)
  }
}

/** Without any mode the application is light, whatever the device is. */
export const getIsDarkMode = async (givenMode?: ThemeMode): Promise<boolean> => {
  const mode = await getUserThemeMode(givenMode)
  return mode === ThemeModes.SYSTEM
    ? Appearance.getColorScheme() === 'dark'
    : mode === ThemeModes.DARK
}
