import { getValueFromDeviceType } from '@/config/platform'
import type { Theme } from '@/theme'

/** The card of figures at the head of the home tab. */
export const getStyles = ({
  colors,
  fontBold,
  fontColor,
}: Pick<Theme, 'fontBold' | 'fontColor'> & {
  colors: Record<'grey20' | 'grey40' | 'shadowColor' | 'white', string>
}) => {
  // A figure in a large font may take more than its line.
  const column = {
    alignItems: 'center',
    flex: 1,
    justifyContent: 'center',
    minHeight: 60,
    paddingVertical: 10,
  } as const
  return {
    card: {
      backgroundColor: colors.white,
      borderColor: colors.grey40,
      borderRadius: 8,
      borderWidth: 1,
      // The one form of a shadow that all systems draw alike.
      boxShadow: `0 2px 4px ${colors.shadowColor}`,
      marginBottom: 30,
      marginTop: 5,
      ...getValueFromDeviceType<object>({ marginHorizontal: 7, overflow: 'hidden' }, {}),
    },
    statsItem: { alignItems: 'center', flexDirection: 'row' },
    statsTitle: { ...fontBold, color: fontColor.primary, fontSize: 16, lineHeight: 25 },
    statsContent: { ...fontBold, color: fontColor.secondary, fontSize: 14 },
    statsPoints: column,
    statsCredits: { ...column, borderLeftColor: colors.grey20, borderLeftWidth: 1 },
  } as const
}
