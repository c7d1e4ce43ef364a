import type { Group } from '@/engine/utils/records'
import { getThemeToken, toPoints } from '@/theme'
import { mixpanelParams } from '@/tracking'

export const isTeamFull = ({ capacity, membersCount }: Group) =>
  typeof capacity === 'number' && typeof membersCount === 'number' && membersCount >= capacity

/** Returns what the analytics events about a team contain. */
export const getTeamProperties = ({ code, display, name }: Group) => ({
  [mixpanelParams.TEAM_NAME]: name ?? '',
  [mixpanelParams.TEAM_DESCRIPTION]: display?.description ?? '',
  [mixpanelParams.TEAM_EMOJI]: display?.emoji,
  [mixpanelParams.TEAM_COLOR]: display?.color,
  [mixpanelParams.TEAM_CODE]: code,
})

/**
 * Returns the theme's font size for a text of the team screens, such as `'myTeam.code'`, or `usual`
 * without one.
 */
export const getFontSize = (theme: object, text: string, usual: number) =>
  toPoints(getThemeToken<number | string>(theme, `ds.${text}.fontSize`, usual))[0]
