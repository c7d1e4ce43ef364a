import { getValueFromDeviceType } from '@/config/platform'
import type { Theme } from '@/theme'

/** Styles of the card with figures at the top of the home tab. */
export const getStyles = ({
  colors,
  fontBold,
  fontColor,
}: Pick<Theme, 'fontBold' | 'fontColor'> & {
  colors: Record<'grey20' | 'grey40' | 'shadowColor' | 'white', string>
}) => {
  // `minHeight` lets a figure in a large font take more than one line.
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
      // `boxShadow` is the only shadow that looks the same on all systems.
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
