import { getActivityDescription } from '@/engine/utils/activity'
import { formatSuccessActivities } from '@/engine/utils/challenge/totals'
import type { FeedItem } from '@/engine/utils/records'
import { i18n } from '@/i18n'
import { Thunder } from '@/icons'
import { getFeedByDates, type FormattedFeedItem } from '@/utils/feed'
import type { FeedInputs } from './cardRecord'

/** A feed item as `getFeedByDates` formats it for the rows. */
export const feedItem = (type: string, payload: object) => {
  const item = { date: '2026-06-03T10:00:00.000Z', type, resourceId: 'id', payload } as FeedItem
  const [day] = getFeedByDates({ running: ['#e97730', '#e94930'] })([], item)
  return day?.data[0] as FormattedFeedItem
}

export const feedInputs: FeedInputs = {
  appLanguage: 'en',
  userLanguage: 'en',
  userMeasurementSystem: 'metric',
  formatSuccessActivities,
  getActivityDescription: entry =>
    getActivityDescription({ t: i18n.t, locale: 'en', measurementSystem: 'metric' })(entry),
  openScreen: () => {},
  hasScreen: () => true,
  pointsIcon: Thunder,
}
