export { ActivityIcon } from './ActivityIcon'
export { AnimatedFeedItem } from './AnimatedFeedItem'
export type { FeedInputs, ShareRaceButtonProps } from './cards/cardRecord'
export { CoinsValue } from './CoinsValue'
export { Feed } from './Feed'
export { FeedContext, type FeedSettings } from './FeedContext'
export { FeedDayHeader } from './FeedDayHeader'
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
