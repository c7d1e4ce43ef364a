import { formatNumberWithThousandSeparators } from '../numbers'
import { areCoinsDisplayed } from './coins'
import { extractTargetUnit, formatDistanceWithMeasurementSystem } from './distance'
import { getDisplayObjectValues, getDisplayValues, getOneDisplayValue } from './lookup'
import { formatStringWithMeasurementSystem } from './measures'
import { formatLargeNumber, formatLeaderboardItem, formatRankingScoreByType } from './ranking'

export { decimalNumber } from './distance'
export { DISPLAY_ATTRIBUTES, type Languages } from './lookup'
export { getLiteralProgression } from './progression'
export type { LeaderboardRow } from './ranking'

export const displayUtils = {
  areCoinsDisplayed,
  extractTargetUnit,
  formatDistanceWithMeasurementSystem,
  formatLargeNumber,
  formatLeaderboardItem,
  formatNumberWithThousandSeparators,
  formatRankingScoreByType,
  formatStringWithMeasurementSystem,
  getDisplayObjectValues,
  getDisplayValues,
  getOneDisplayValue,
}
