import type { TextStyle } from 'react-native'
import { isIOS } from '@/config/platform'
import { fontOf, type EditionFonts } from './textStyles'

const neuzeitBold = fontOf(
  { fontFamily: 'NeuzeitGro-Reg', fontWeight: 'bold' },
  { fontFamily: 'neuzeitgro_bold' },
)

/** The font of the product editions and of some others. */
export const neuzeit = {
  font: fontOf({ fontFamily: 'NeuzeitGro-Reg' }, { fontFamily: 'neuzeitgro_regular' }),
  fontBold: neuzeitBold,
  fontBlack: fontOf(
    { fontFamily: 'NeuzeitGro-Reg', fontWeight: '900' },
    { fontFamily: 'neuzeitgro_black' },
  ),
  topSpace: { fontBody2: 3, fontTitle3: 4, fontTitle4: 4 },
} satisfies EditionFonts

export const neuzeitProfileFont: TextStyle = { ...neuzeitBold, ...(isIOS && { paddingTop: 4 }) }
