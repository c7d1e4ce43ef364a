import type { ComponentType } from 'react'
import type { ScreenName } from '@/config/routes'
import type { formatSuccessActivities } from '@/engine/utils/challenge/totals'
import type { ActivityRecord, FeedItemType, FeedPayloads } from '@/engine/utils/records'
import type { FormattedPayload } from '@/utils/feed'
import type { ContextIcons } from '../getContextIcon'
import type { PointsIcon } from '../PointsValue'

/**
 * Props that the feed passes to all its cards. If one of them changes its identity, every row
 * renders again.
 */
export interface FeedInputs {
  appLanguage?: string
  /** The client's language, for titles that are missing in `appLanguage`. */
  defaultLanguage?: string
  userLanguage?: string
  userMeasurementSystem?: string
  contextIcons?: ContextIcons
  isDark?: boolean
  /** Whether points are shown. Defaults to true. */
  hasPointsFeature?: boolean
  pointsIcon: PointsIcon
  getActivityDescription: (entry: { activity: ActivityRecord }) => string
  formatSuccessActivities: typeof formatSuccessActivities
  /** Shown on the card of a race that the member has finished. */
  shareRaceButton?: ComponentType<ShareRaceButtonProps>
  /** Opens a screen wherever the edition has it. Does nothing if the edition lacks the screen. */
  openScreen: (name: ScreenName, params?: object) => void
  /** Whether the edition has a screen. */
  hasScreen: (name: ScreenName) => boolean
}

export interface ShareRaceButtonProps {
  challengeId: string
  buttonColor: string
  entryPoint: string
}

/**
 * Props of a card: the item's own fields, overridden by those of its payload and then by the feed's
 * props.
 */
export type CardRecord<Type extends FeedItemType> = Omit<
  FormattedPayload<FeedPayloads[Type]>,
  'type'
> &
  FeedInputs & {
    resourceId?: string
    /** The sport of an activity. For other items, the type of the item. */
    type: string
    payload: FeedPayloads[Type]
    withCoins?: boolean
    onPressActivity?: () => void
  }
