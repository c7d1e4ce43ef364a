import { squareIcon } from '@/icons/outlineIcon'
import { outlines } from '@/icons/outlines'

/** A disc with an exclamation mark cut out. */
export const WarningIcon = squareIcon('WarningIcon', outlines.warningRoundIcon, [16, 16], {
  color: '#F24949',
})
