import { dayjs } from '@/config/dates'
import type {
  ActivityGradients,
  FeedItem,
  FeedItemType,
  FeedPayloads,
} from '@/engine/utils/records'
import { withoutNulls } from '@/engine/utils/values'

/** The payload of a feed entry, with the values that cards show. */
export type FormattedPayload<Payload = FeedPayloads[FeedItemType]> = Omit<
  Payload,
  'steps' | 'duration'
> & {
  steps: number
  /** Formatted, such as "1h02". */
  duration?: string
  /** In seconds. */
  rawDuration?: number
  gradient?: string[]
  darkGradient?: string[]
  /** True when the feed shows this entry's bonus directly before it. */
  hasBonus?: boolean
}

export type FormattedFeedItem<Type extends FeedItemType = FeedItemType> = {
  [Key in Type]: FeedItem<Key> & { formatedPayload: FormattedPayload<FeedPayloads[Key]> }
}[Type]

/** One day of a feed. */
export interface FeedSection<Type extends FeedItemType = FeedItemType> {
  /** "YYYY-MM-DD", in the device's time */
  date: string
  data: FormattedFeedItem<Type>[]
}

/**
 * Returns a reducer that adds an item to the sections of a feed. Only the section of the item's own
 * day becomes a new object, so that the rows of the other days do not render again.
 */
export const getFeedByDates =
  (gradients: ActivityGradients) =>
  <Type extends FeedItemType>(
    sections: FeedSection<Type>[],
    item: FeedItem<Type>,
  ): FeedSection<Type>[] => {
    // An item without a date gets the day "Invalid Date", for which `FeedDayHeader` renders
    // nothing.
    const date = dayjs(item.date ?? null).format('YYYY-MM-DD')
    const formatted = formatItem(item, gradients)
    const position = sections.findIndex(section => section.date === date)
    const section = sections[position]
    if (!section) return [...sections, { date, data: [formatted] }]
    const folded = [...sections]
    folded[position] = { date, data: [...section.data, formatted] }
    return folded
  }

/** Sets `hasBonus` on every entry that directly follows a bonus. */
export const getFeedWithHasBonus = (items: FeedItem[]): FeedItem[] => {
  if (!items?.length) return items
  return items.map((item, position) => {
    const hasBonus = items[position - 1]?.type === 'bonus' && item.type !== 'bonus'
    const payload = { ...item.payload, hasBonus }
    return { ...item, payload } as FeedItem
  })
}

interface Effort {
  steps?: number
  /** In seconds. */
  duration?: number
}

export const formatActivity = (payload: Effort) => ({
  steps: formatSteps(payload),
  duration: formatDuration(payload),
})

export const formatSteps = ({ steps }: Effort): number => steps || 0

/** Returns a text such as "1h02", "2h" or "45 min". */
export const formatDuration = ({ duration }: Effort): string | undefined => {
  if (!duration) return undefined
  const hours = Math.floor(duration / 3600)
  const minutes = Math.floor(duration / 60) % 60
  if (!hours) return `${minutes} min`
  return minutes ? `${hours}h${String(minutes).padStart(2, '0')}` : `${hours}h`
}

/** Adds the gradients of its sport to every activity, for light and dark mode. */
export const mergeGradientsWithActivities = async <Activity extends { type: string }>({
  activities,
  gradients,
}: {
  activities: Activity[]
  gradients: ActivityGradients
}) => activities.map(activity => ({ ...activity, ...getGradients(activity.type, gradients) }))

const getGradients = (type = '', gradients: ActivityGradients) => {
  const sport = type.toLowerCase()
  return { gradient: gradients[sport], darkGradient: gradients[`${sport}-dark`] }
}

const formatItem = <Type extends FeedItemType>(
  { date, type, resourceId, payload: sent }: FeedItem<Type>,
  gradients: ActivityGradients,
) => {
  const payload = withoutNulls<FeedPayloads[FeedItemType]>(sent)
  const activity = payload as Effort & { type?: string }
  const formatedPayload = {
    ...payload,
    ...formatActivity(activity),
    ...getGradients(activity.type, gradients),
    rawDuration: activity.duration,
  }
  return { date, type, resourceId, payload, formatedPayload } as FormattedFeedItem<Type>
}
