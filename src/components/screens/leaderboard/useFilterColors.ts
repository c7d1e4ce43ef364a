import { getThemeToken, textOn, useTheme } from '@/theme'

/** Of the filter and search buttons and of a chosen tag. */
export const useFilterColors = () => {
  const theme = useTheme()
  const ground = getThemeToken(theme, 'leaderboardFilters.primaryColor', theme.colors.primary)
  const wanted = getThemeToken(theme, 'leaderboardFilters.contentColor', theme.colors.constWhite)
  return { content: textOn(ground, wanted), ground }
}
