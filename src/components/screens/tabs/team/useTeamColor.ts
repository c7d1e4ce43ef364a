import { getThemeToken, useTheme } from '@/theme'

/** Returns the colour of names, avatars and titles on the wall. */
export const useTeamColor = () => {
  const theme = useTheme()
  return getThemeToken(theme, 'teamHub.themeColor', theme.colors.primary)
}
