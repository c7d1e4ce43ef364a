import { outlineIcon } from '@/icons/outlineIcon'
import { coinOutline } from './coinOutline'

/** The coin beside a price. */
export const CoinIcon = outlineIcon('CoinIcon', coinOutline, [16, 16], { color: '#CC9C12' })
