import { coinOutline } from '../vek-rewards/coinOutline'
import { drawing } from './drawing'

export const CoinsIcon = drawing('CoinsIcon', coinOutline, { viewBox: [16, 16], color: 'yellow' })
