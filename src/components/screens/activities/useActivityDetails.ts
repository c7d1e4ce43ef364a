import { useContext } from 'react'
import { getActivityDetails } from '@/engine/utils/activity'
import { Activity } from '@/engine/utils/activityModels'
import { AppContext } from '@/shell/contexts'
import { useWording } from '@/state'
import type { FormattedFeedItem } from '@/utils/feed'

/**
 * Returns the props of `ActivityDetailsModal` for an entry of a feed: `<ActivityDetailsModal
 * {...details} />`.
 */
export const useActivityDetails = (entry: FormattedFeedItem<'activity'> | undefined) => {
  const wording = useWording()
  const displayPoint = useContext(AppContext)?.hasPointsFeature ?? true
  if (!entry) return {}
  return {
    activity: new Activity(entry.payload.type, entry, wording.t),
    activityDetails: getActivityDetails({ ...wording, displayPoint })({ activity: entry.payload }),
  }
}
