import type { ScreenNames } from '@/config/routes'
import type { RouteParams } from '@/shell/navigation'
import { FinisherCrown, type FinisherCrownProps } from './FinisherCrown'
import { FinisherImage, type FinisherImageProps } from './FinisherImage'

export const ShareCards = { FinisherCrown, FinisherImage }

export type ShareCardItem = {
  /** The card's name in analytics. */
  componentIdentifier: string
} & (
  | { componentName: 'FinisherCrown'; params: FinisherCrownProps }
  | { componentName: 'FinisherImage'; params: FinisherImageProps }
)

export type ShareCarouselParams = RouteParams[typeof ScreenNames.SHARE_CAROUSEL]

export const isShareCard = (item?: { componentName: string }): item is ShareCardItem =>
  Object.hasOwn(ShareCards, item?.componentName ?? '')

export const ShareCard = ({ item }: { item: ShareCardItem }) => {
  const Card = ShareCards[item.componentName]
  return <Card {...item.params} />
}
