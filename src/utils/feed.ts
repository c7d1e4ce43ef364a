import { dayjs } from '@/config/dates'
import type {
  ActivityGradients,
  FeedItem,
  FeedItemType,
  FeedPayloads,
} from '@/engine/utils/records'
import { withoutNulls } from '@/engine/utils/values'

/** A payload as cards show it, laid over what the server sent. */
export type FormattedPayload<Payload = FeedPayloads[FeedItemType]> = Omit<
  Payload,
  'steps' | 'duration'
> & {
  steps: number
  /** "1h02" */
  duration?: string
  /** seconds */
  rawDuration?: number
  gradient?: string[]
  darkGradient?: string[]
  /** The entry earned the bonus that stands before it. */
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
 * Gives the step that folds one item into the days before it. Only the item's own day becomes a new
 * record, so that the rows of the others are not drawn again.
 */
export const getFeedByDates =
  (gradients: ActivityGradients) =>
  <Type extends FeedItemType>(
    sections: FeedSection<Type>[],
    item: FeedItem<Type>,
  ): FeedSection<Type>[] => {
    // The day headers pass over "Invalid Date", the day of an item without a date.
    const date = dayjs(item.date ?? null).format('YYYY-MM-DD')
    const formatted = formatItem(item, gradients)
    const position = sections.findIndex(section => section.date === date)
    const section = sections[position]
    if (!section) return [...sections, { date, data: [formatted] }]
    const folded = [...sections]
    folded[position] = { date, data: [...section.data, formatted] }
    return folded
  }

/** Marks what directly follows a bonus. */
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
  /** seconds */
  duration?: number
}

export const formatActivity = (payload: Effort) => ({
  steps: formatSteps(payload),
  duration: formatDuration(payload),
})

export const formatSteps = ({ steps }: Effort): number => steps || 0

/** "1h02", "2h", "45 min" */
export const formatDuration = ({ duration }: Effort): string | undefined => {
  if (!duration) return undefined
  const hours = Math.floor(duration / 3600)
  const minutes = Math.floor(duration / 60) % 60
  if (!hours) return `${minutes} min`
  return minutes ? `${hours}h${String(minutes).padStart(2, '0')}` : `${hours}h`
}

/** The colours of each activity's sport, for the light and the dark mode. */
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
