import { ActivityDetailsModal, useActivityDetails } from '@/components/screens/activities'
import type { FormattedFeedItem } from '@/utils/feed'

interface TouchedActivityProps {
  item: FormattedFeedItem<'activity'>
  isVisible: boolean
  onClose: () => void
}

export const TouchedActivity = ({ item, ...sheet }: TouchedActivityProps) => (
  <ActivityDetailsModal {...useActivityDetails(item)} {...sheet} />
)
