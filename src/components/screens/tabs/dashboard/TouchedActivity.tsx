import type { FormattedFeedItem } from '@/utils/feed'
import { ActivityDetailsModal } from '../../activities/ActivityDetailsModal'
import { useActivityDetails } from '../../activities/useActivityDetails'

interface TouchedActivityProps {
  item: FormattedFeedItem<'activity'>
  isVisible: boolean
  onClose: () => void
}

export const TouchedActivity = ({ item, ...sheet }: TouchedActivityProps) => (
  <ActivityDetailsModal {...useActivityDetails(item)} {...sheet} />
)
