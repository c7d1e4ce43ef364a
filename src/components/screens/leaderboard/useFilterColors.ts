import { getThemeToken, textOn, useTheme } from '@/theme'

/** Returns the colours of the filter and search buttons and of a selected tag. */
export const useFilterColors = () => {
  const theme = useTheme()
  const ground = getThemeToken(theme, 'leaderboardFilters.primaryColor', theme.colors.primary)
  const wanted = getThemeToken(theme, 'leaderboardFilters.contentColor', theme.colors.constWhite)
  return { content: textOn(ground, wanted), ground }
}
