import type { IsoDate } from './answers'
import type { ActivityRecord } from './activities'
import type { CalculationState, Challenge } from './challenges'

/** The payload of a feed entry, by its `type`. */
export interface FeedPayloads {
  activity: ActivityRecord
  bonus: { bonusName?: string; points?: number }
  /** Challenge and participation in one record. */
  challenge: Pick<Challenge, 'conditions' | 'timeframe' | 'display'> & {
    /**
     * "instantWin" and "group" exist only in feed entries. A `Challenge` says so in `tags` and
     * `registration`.
     */
    challengeType?: Challenge['challengeType'] | 'instantWin' | 'group'
    completionCounter?: number
    calculationState?: CalculationState
    lastSeenAt?: IsoDate
  }
  userApp: { name?: string }
  reward: { brand?: string; offer?: string; imgLogo?: string }
  group: { name?: string; isDeleted?: boolean }
  ranking: { month?: number; pointsPerMembersCount?: { rank?: number } }
}

export type FeedItemType = keyof FeedPayloads

/** One entry of a member's feed; narrowing `type` narrows `payload`. */
export type FeedItem<Type extends FeedItemType = FeedItemType> = {
  [Key in Type]: { date: IsoDate; type: Key; resourceId?: string; payload: FeedPayloads[Key] }
}[Type]
