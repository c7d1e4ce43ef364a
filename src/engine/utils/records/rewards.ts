import type { Display, IsoDate } from './answers'

export interface Reward {
  _id: string
  identifier?: string
  title?: string
  brand?: string
  /** The price in points; coins are a fifth of it. */
  value?: number
  /** Codes left. */
  codes?: number
  start_date?: IsoDate
  end_date?: IsoDate
  /** How often one member may redeem it. */
  onlyonce?: 'true' | 'false' | 'monthly'
  /** Place in the catalogue. */
  frontline?: number
  hide?: boolean
  available?: boolean
  categories?: string[]
  platforms?: string[]
  imgLogo?: string
  img_index?: string
  img_single?: string
  legals?: string
  /** HTML */
  descriptionV3?: string
  customRedeem?: string
  /** The code comes as a document. */
  pdf?: boolean | string
  website?: string
  display?: Display<{ title?: string; legals?: string; descriptionV3?: string }>
}

/** A reward with its status for one member. Here, `value` is in coins. */
export interface RatedReward extends Reward {
  status: RewardStatus
}

export interface RewardStatus {
  label: 'AVAILABLE' | 'OUT_OF_STOCK' | 'OLD' | 'NOT_ENOUGH_POINTS' | 'REDEEMED' | 'SOON'
  /** Keys of the texts on the tile and on the button of the reward's page. */
  keyList: string
  keyDetail: string
  /** The redeem button ignores this and goes by `label`. */
  disabled: boolean
}

/** A reward that the member redeemed. */
export interface UserReward {
  _id: string
  brand?: string
  title?: string
  imgLogo?: string
  img_index?: string
  date?: IsoDate
  redeemedCode?: string
  /** points */
  value?: number
  website?: string
  customRedeem?: string
  pdf?: boolean | string
}

/** The response of redeeming: the reward with the code that the member got. */
export interface RedeemedReward extends Pick<
  UserReward,
  '_id' | 'brand' | 'title' | 'imgLogo' | 'date' | 'value' | 'website' | 'customRedeem'
> {
  code?: string
}

/** A page of the reward search. */
export interface SearchPage<Hit> {
  hits: Hit[]
  nbHits?: number
  nbPages?: number
  page?: number
}
