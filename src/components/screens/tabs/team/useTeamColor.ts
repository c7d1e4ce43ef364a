import { getThemeToken, useTheme } from '@/theme'

/** The colour of the wall's names, marks and titles. */
export const useTeamColor = () => {
  const theme = useTheme()
  return getThemeToken(theme, 'teamHub.themeColor', theme.colors.primary)
}
