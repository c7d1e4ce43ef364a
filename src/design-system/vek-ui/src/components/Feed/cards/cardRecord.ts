import type { ComponentType } from 'react'
import type { ScreenName } from '@/config/routes'
import type { formatSuccessActivities } from '@/engine/utils/challenge/totals'
import type { ActivityRecord, FeedItemType, FeedPayloads } from '@/engine/utils/records'
import type { FormattedPayload } from '@/utils/feed'
import type { ContextIcons } from '../getContextIcon'
import type { PointsIcon } from '../PointsValue'

/** What the feed hands to all its cards. Each keeps its identity, or every row is drawn again. */
export interface FeedInputs {
  appLanguage?: string
  userLanguage?: string
  userMeasurementSystem?: string
  contextIcons?: ContextIcons
  isDark?: boolean
  /** Points are shown, also when this is absent. */
  hasPointsFeature?: boolean
  pointsIcon: PointsIcon
  getActivityDescription: (entry: { activity: ActivityRecord }) => string
  formatSuccessActivities: typeof formatSuccessActivities
  /** Drawn on the card of a race that the member has finished. */
  shareRaceButton?: ComponentType<ShareRaceButtonProps>
  /** Opens a route wherever the edition has it, and does nothing for one that it lacks. */
  openScreen: (name: ScreenName, params?: object) => void
}

export interface ShareRaceButtonProps {
  challengeId: string
  buttonColor: string
  entryPoint: string
}

/** The item, over it the fields of its payload, over them the feed's inputs. */
export type CardRecord<Type extends FeedItemType> = Omit<
  FormattedPayload<FeedPayloads[Type]>,
  'type'
> &
  FeedInputs & {
    resourceId?: string
    /** Of an activity its sport, else the type of the item. */
    type: string
    payload: FeedPayloads[Type]
    withCoins?: boolean
    onPressActivity?: () => void
  }
