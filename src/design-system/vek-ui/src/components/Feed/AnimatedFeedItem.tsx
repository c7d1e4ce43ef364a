import { Component, memo, type ComponentType, type ReactNode } from 'react'
import { Entrance } from '@/device/Entrance'
import type { FeedItemType } from '@/engine/utils/records'
import type { FormattedFeedItem } from '@/utils/feed'
import { ActivityFeedCard } from './cards/ActivityFeedCard'
import { BonusFeedCard } from './cards/BonusFeedCard'
import type { CardRecord, FeedInputs } from './cards/cardRecord'
import { ChallengeFeedCard } from './cards/ChallengeFeedCard'
import { ConnectedAppFeedCard } from './cards/ConnectedAppFeedCard'
import { MonthlyRankingFeedCard } from './cards/MonthlyRankingFeedCard'
import { RewardFeedCard } from './cards/RewardFeedCard'
import { TeamFeedCard } from './cards/TeamFeedCard'

const feedCards = {
  activity: ActivityFeedCard,
  bonus: BonusFeedCard,
  challenge: ChallengeFeedCard,
  group: TeamFeedCard,
  ranking: MonthlyRankingFeedCard,
  reward: RewardFeedCard,
  userApp: ConnectedAppFeedCard,
} satisfies { [Type in FeedItemType]: ComponentType<CardRecord<Type>> }

export interface AnimatedFeedItemProps extends FeedInputs {
  activity: FormattedFeedItem
  withCoins?: boolean
  onTouchActivity?: (item: FormattedFeedItem<'activity'>) => void
}

/** One row of the feed: the card for the item's type. Renders nothing for an unknown type. */
export const AnimatedFeedItem = memo(function AnimatedFeedItem({
  activity: item,
  onTouchActivity,
  ...inputs
}: AnimatedFeedItemProps) {
  if (!Object.hasOwn(feedCards, item.type)) return null
  const Card = feedCards[item.type] as ComponentType<object>
  const { formatedPayload, payload, resourceId, type } = item
  const onPressActivity = () => item.type === 'activity' && onTouchActivity?.(item)
  return (
    <RowBoundary item={item}>
      <Entrance>
        <Card {...{ resourceId, type, payload, ...formatedPayload, ...inputs, onPressActivity }} />
      </Entrance>
    </RowBoundary>
  )
})

interface BoundaryProps {
  item: object
  children: ReactNode
}

/** If a card cannot render its item, only this row stays empty and the rest of the feed works. */
class RowBoundary extends Component<BoundaryProps, { item?: object; hasFailed: boolean }> {
  override state = { item: undefined, hasFailed: false }

  static getDerivedStateFromError = () => ({ hasFailed: true })

  // The list's keys are positions, so this row can get another item.
  static getDerivedStateFromProps = ({ item }: BoundaryProps, state: { item?: object }) =>
    item === state.item ? null : { item, hasFailed: false }

  override render() {
    return this.state.hasFailed ? null : this.props.children
  }
}
