import { useContext } from 'react'
import { useSelector } from 'react-redux'
import { getActivityDetails } from '@/engine/utils/activity'
import { Activity } from '@/engine/utils/activityModels'
import { getAppLanguage, useTranslation } from '@/i18n'
import { AppContext } from '@/shell/contexts'
import { getUserMeasurementSystem } from '@/state'
import type { FormattedFeedItem } from '@/utils/feed'

/** What `ActivityDetailsModal` shows of an entry of a feed: `<ActivityDetailsModal {...details} />`. */
export const useActivityDetails = (entry: FormattedFeedItem<'activity'> | undefined) => {
  const wording = useActivityWording()
  const displayPoint = useContext(AppContext)?.hasPointsFeature ?? true
  if (!entry) return {}
  return {
    activity: new Activity(entry.payload.type, entry, wording.t),
    activityDetails: getActivityDetails({ ...wording, displayPoint })({ activity: entry.payload }),
  }
}

/** The language and the units in which the member reads activities. */
export const useActivityWording = () => ({
  t: useTranslation(),
  locale: useSelector(getAppLanguage) ?? undefined,
  measurementSystem: useSelector(getUserMeasurementSystem),
})
