import { createContext, useContext } from 'react'
import { Platform, type TextStyle } from 'react-native'
import { colors, darkColors, darkColorsFont } from './palette'
import { getTheme, type Theme } from './registry'

/**
 * The theme of the design system and of styled components: the registered theme, and over it what
 * they draw with.
 */
export const buildComponentTheme = (theme: Theme, isDark: boolean) => {
  const palette = isDark ? darkColors : colors
  const primary = (isDark && theme.colors.darkPrimary) || theme.colors.primary
  const { fontFamily } = theme.font
  const bold = theme.fontBold
  return {
    ...theme,
    colors: { ...theme.colors, ...palette, halfWhite: 'rgba(255,255,255,0.5)', primary },
    fonts: { primary: { bold: bold.fontFamily, light: fontFamily } },
    fontColor: isDark ? { ...theme.fontColor, ...darkColorsFont } : theme.fontColor,
    platformGradient: [primary, primary] as const,
    activities: {
      color: palette.white,
      invalid: { bg: theme.invalidGradient, color: palette.white },
    },
    info: {
      titleFontFamily: bold.fontFamily,
      valueFontFamily: bold.fontFamily,
      titleFontWeight: bold.fontWeight,
      valueFontWeight: bold.fontWeight,
      titleFontSize: 14,
      valueFontSize: 14,
      titleColor: theme.fontColor.primary,
      valueColor: primary,
      marginBottom: 1,
    },
    avatar: {
      fontFamily,
      firstNameColor: palette.grey80,
      lastNameColor: palette.grey80,
      fontWeight: 'bold' as const,
      alignItems: 'center' as const,
      size: 72,
      fontColor: palette.grey60,
      backgroundColor: palette.grey40,
    },
    tag: {
      fontFamily,
      fontWeight: 'bold',
      fontSize: 14,
      ...(Platform.OS === 'ios' && { height: 14 }),
      ...(theme.tag as TextStyle | undefined),
    } as TextStyle,
    challenges: { ...(theme.challenges as Record<string, unknown> | undefined) },
  }
}

export type ComponentTheme = ReturnType<typeof buildComponentTheme>

export const ComponentThemeContext = createContext<ComponentTheme | undefined>(undefined)

export const useTheme = (): ComponentTheme =>
  useContext(ComponentThemeContext) ?? buildComponentTheme(getTheme(), false)
