export { ActivityIcon } from './ActivityIcon'
export { CoinsValue } from './CoinsValue'
export { FeedContext, type FeedSettings } from './FeedContext'
export { getActivityDrawing } from './getActivityDrawing'
export { getContextIcon, type ContextIcons } from './getContextIcon'
export {
  getStyles,
  placeholderStyles,
  rankingStyles,
  rewardStyles,
  teamStyles,
  type FeedCardStyles,
} from './getStyles'
export { PointsIconGradient } from './PointsIconGradient'
export { PointsValue, type PointsIcon } from './PointsValue'
