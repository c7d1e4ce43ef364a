import type { FormattedFeedItem } from '@/utils/feed'
import { ActivityDetailsModal } from '../../activities/ActivityDetailsModal'
import { useActivityDetails } from '../../activities/useActivityDetails'

interface TouchedActivityProps {
  item: FormattedFeedItem<'activity'>
  isVisible: boolean
  onClose: () => void
  withPoints: boolean
}

export const TouchedActivity = ({ item, withPoints, ...sheet }: TouchedActivityProps) => (
  <ActivityDetailsModal {...useActivityDetails(item, withPoints)} {...sheet} />
)
