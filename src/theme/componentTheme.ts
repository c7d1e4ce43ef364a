import { createContext, useContext } from 'react'
import type { TextStyle } from 'react-native'
import { isAndroid, isIOS } from '@/config/platform'
import { getChallengeTokens, getFeedTokens, getInputTokens } from './componentTokens'
import { colors, darkColors, darkColorsFont, type ColorSet } from './palette'
import { getTheme, type Theme } from './registry'

/**
 * Returns the theme of the design system: the registered theme, extended by the tokens of the
 * components. Some sizes are strings such as "14px", which `toPoints` parses.
 */
export const buildComponentTheme = (theme: Theme, isDark: boolean) => {
  const palette = isDark ? darkColors : colors
  const primary = (isDark && theme.colors.darkPrimary) || theme.colors.primary
  const primaryText = (!isDark && theme.colors.primaryOnLight) || primary
  const { fontFamily } = theme.font
  const bold = theme.fontBold
  return {
    ...theme,
    colors: {
      ...theme.colors,
      ...palette,
      halfWhite: 'rgba(255,255,255,0.5)',
      primary,
      primaryText,
    },
    fonts: { primary: { bold: bold.fontFamily, light: fontFamily } },
    fontColor: isDark ? { ...theme.fontColor, ...darkColorsFont } : theme.fontColor,
    transparentGradient: ['rgba(255, 255, 255, 0)', 'rgba(255, 255, 255, 0.95)'] as const,
    platformGradient: [primary, primary] as const,
    buttonColor: recordOf(theme.buttonColor),
    fontRegular: theme.font,
    activities: {
      color: palette.white,
      invalid: { bg: theme.invalidGradient, color: palette.white },
    },
    badge: { height: 96, width: 96, ...recordOf(theme.badge) },
    info: {
      titleFontFamily: bold.fontFamily,
      valueFontFamily: bold.fontFamily,
      titleFontWeight: bold.fontWeight,
      valueFontWeight: bold.fontWeight,
      titleFontSize: 14,
      valueFontSize: 14,
      titleColor: theme.fontColor.primary,
      valueColor: primaryText,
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
    challenge: getChallengeTokens(theme, palette),
    tag: {
      fontFamily,
      fontWeight: 'bold',
      fontSize: 14,
      ...(isIOS && { height: 14 }),
      ...recordOf(theme.tag),
    } as TextStyle,
    progressionChallenge: {
      backgroundColor: palette.grey20,
      color: theme.colors.available,
      fontFamily,
      fontSize: 14,
    },
    feed: getFeedTokens(theme, palette),
    ambassadorModalContent: {
      descriptionFontFamily: fontFamily,
      descriptionColor: theme.fontColor.primary,
      iconColor: theme.colors.primary,
    },
    challenges: recordOf(theme.challenges),
    input: getInputTokens(theme, palette),
    share: { modal: { itemRow: { backgroundColor: 'transparent' } } },
    shareItems: { finisherImage: { stats: { text: { fontFamily } } } },
    card: {
      boxShadow: '0 10px 15px 0 transparent',
      hover: { boxShadow: '0 10px 15px 0 rgba(0, 0, 0, .1)' },
    },
    tabBar: tabBarOn(palette),
    settingsIconColors: { unities: '#1B5EEB' },
    noActivityKeys: { circleBackground: palette.white },
    onBoardingViewPager: {
      fontColor: (recordOf(theme.onBoardingViewPager).fontColor as string) ?? '#1F2020',
    },
  }
}

export type ComponentTheme = ReturnType<typeof buildComponentTheme>

export const ComponentThemeContext = createContext<ComponentTheme | undefined>(undefined)

export const useTheme = (): ComponentTheme =>
  useContext(ComponentThemeContext) ?? buildComponentTheme(getTheme(), false)

/** Returns a copy of an edition's token, or an empty object if the edition has none. */
const recordOf = (token: unknown) => ({ ...(token as Record<string, unknown> | undefined) })

const tabBarOn = (palette: ColorSet) => (bottomInset: number) => ({
  backgroundColor: palette.white,
  alignItems: 'center' as const,
  justifyContent: 'center' as const,
  height: 64 + bottomInset,
  borderTopWidth: isAndroid ? 1 : 0,
  shadowColor: palette.shadowColor,
  shadowOpacity: 1,
  shadowRadius: 18,
  ...(isAndroid && { borderTopColor: palette.grey40, elevation: 20 }),
})
