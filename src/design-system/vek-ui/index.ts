export * from './src/animations'
export { ActivityIcon } from './src/components/ActivityIcon/ActivityIcon'
export { AnimatedGradient } from './src/components/AnimatedGradient/AnimatedGradient'
export { AnimatedHeader } from './src/components/AnimatedHeader/AnimatedHeader'
export {
  ArticleCard,
  ArticleCard as BlogArticleCard,
} from './src/components/ArticleCard/ArticleCard'
export { ArticleSponsoring } from './src/components/ArticleCard/ArticleSponsoring'
export { getArticlePictures } from './src/components/ArticleCard/getArticlePictures'
export { Avatar } from './src/components/Avatar/Avatar'
export { LetterAvatar } from './src/components/Avatar/LetterAvatar'
export { BackButton } from './src/components/BackButton/BackButton'
export {
  Badge,
  CardInfo,
  ChallengeListCard,
} from './src/components/ChallengeListCard/ChallengeListCard'
export { ChallengeFeatured } from './src/components/ChallengeWidgets/ChallengeFeatured'
export { ChallengeInstantWinPrizes } from './src/components/ChallengeWidgets/ChallengeInstantWinPrizes'
export { Timeframe } from './src/components/ChallengeWidgets/Timeframe'
export { CircleButton } from './src/components/CircleButton/CircleButton'
export { CompletionCounter } from './src/components/CompletionCounter/CompletionCounter'
export { ConnectedAppsStrip } from './src/components/ConnectedAppsStrip/ConnectedAppsStrip'
export { getAppImageUri } from './src/components/ConnectedAppsStrip/getAppImageUri'
export { FeedCartridge } from './src/components/FeedCartridge/FeedCartridge'
export { FilterItem } from './src/components/FilterItem/FilterItem'
export { Info } from './src/components/Info/Info'
export { Label } from './src/components/Label/Label'
export { ListEmptyComponent } from './src/components/ListEmptyComponent/ListEmptyComponent'
export { Listing } from './src/components/Listing/Listing'
export { NoTeam } from './src/components/NoTeam/NoTeam'
export { Notifications, styles } from './src/components/Notifications/Notifications'
export { PagerDots } from './src/components/PagerDots/PagerDots'
export { usePager } from './src/components/PagerDots/usePager'
export { AnimatedFeedPlaceholder } from './src/components/Placeholder/AnimatedFeedPlaceholder'
export { Placeholder } from './src/components/Placeholder/Placeholder'
export { PlaceholderCard } from './src/components/Placeholder/PlaceholderCard'
export { ProgressiveImage } from './src/components/ProgressiveImage/ProgressiveImage'
export { RoundButton } from './src/components/RoundButton/RoundButton'
export { SocialShare, type ShareOptions } from './src/components/SocialShare/SocialShare'
export { Tag } from './src/components/Tag/Tag'
export { AvatarImage } from './src/components/UserAvatar/AvatarImage'
export { AvatarPlaceholder } from './src/components/UserAvatar/AvatarPlaceholder'
export { UserAvatar } from './src/components/UserAvatar/UserAvatar'
export {
  styles as buttonStyles,
  VekButton,
  type ButtonStyle,
} from './src/components/VekButton/VekButton'
export { VekError, VekSuccess } from './src/components/VekStatus/VekStatus'
export { VekSwitch } from './src/components/VekSwitch/VekSwitch'
