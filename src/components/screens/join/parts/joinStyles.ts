import { getThemeToken, makeStyles, textOn, type Theme } from '@/theme'

export const getJoinTextColor = (theme: Theme, ground = theme.colors.secondary) =>
  textOn(ground, getThemeToken(theme, 'colors.tertiary', theme.colors.constWhite))

/** Returns the background of the two pages that look up the member's company. */
export const getEntryGround = (theme: Theme) =>
  getThemeToken(theme, 'login.selectEnterprise.backgroundColor', theme.colors.secondary)

export const useJoinStyles = makeStyles(theme => {
  const text = { color: getJoinTextColor(theme), textAlign: 'center', width: '85%' } as const
  return {
    centred: { justifyContent: 'center', paddingTop: 24 },
    title: { ...theme.fontTitle3, ...text, lineHeight: 31 },
    subtitle: { ...theme.fontBody1, ...text },
    disc: {
      alignItems: 'center',
      borderColor: theme.colors.constWhite,
      borderRadius: 85,
      height: 170,
      justifyContent: 'center',
      width: 170,
    },
    column: { width: '80%' },
    choices: { flexDirection: 'row', gap: 12, marginTop: 12, width: '85%' },
    choice: { flex: 1, width: 'auto' },
  }
})
