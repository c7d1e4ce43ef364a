import type { IsoDate } from './answers'
import type { Group, GroupMembership } from './groups'

export interface ShippingAddress {
  name: string
  phone: string
  line1: string
  line2?: string
  /** ISO 3166-1 alpha-2 */
  country: string
  city: string
  postalCode: string
}

export interface UserLocations {
  city?: string
  /** ISO 3166-1 alpha-2 */
  country?: string
  /** IANA name */
  timezone?: string
  shipping?: ShippingAddress
}

/** "NB" is non-binary, "DND" is not disclosed. */
export type Gender = 'F' | 'M' | 'NB' | 'DND'

/**
 * A member. `groups` contain whole groups if the request asked for them (`withGroup`), otherwise
 * only ids: the latter is `User<string>`.
 */
export interface User<Held extends Group | string = Group> {
  _id: string
  first_name?: string
  last_name?: string
  name?: string
  email?: string
  /** URL */
  picture?: string
  gender?: Gender
  birthday?: IsoDate | null
  /** Sizes and the like, by kind and part: {tshirt: {size: "M"}} */
  gears?: Record<string, Record<string, string>>
  roles?: string[]
  locations?: UserLocations
  /** The first is the member's team; its `groupParent` is the company. */
  groups?: GroupMembership<Held>[]
  /** The membership in the client that the request named. */
  client?: UserClient
}

export type Measurement = 'metric' | 'imperial'
export type Appearance = 'dark' | 'light'

export interface UserClientSettings {
  language?: string
  measurement?: Measurement
  newsletter?: boolean
  /** Which messages may be pushed, by notification key ("activity", "teamMessage", ...). */
  push?: Record<string, boolean>
  email?: Record<string, boolean>
  isPrivateProfile?: boolean
  appearance?: Appearance
}

/** A device known to the attribution service. */
export interface UserDevice {
  /** "idfa" on iOS, "gps_adid" on Android */
  type: string
  /** The system's advertising id. */
  id: string
}

/** Free notes on a membership. The client's own form adds keys beside these. */
export interface UserMetadata {
  onboardedAtApp?: IsoDate | number | null
  onboardedAtChallenge?: IsoDate | number | null
  onboardedAtLeaderboard?: IsoDate | number | null
  devices?: UserDevice[]
  /** The member's privacy consent, for the servers. */
  optinCookiesPrivacy?: { optinMixpanel?: boolean; optinBraze?: boolean }
  /** The phone's push permission, or "closed" once the member declined to be asked. */
  iOSPushAuthorization?: string
  license?: string
  cardNumber?: string
  email?: string
  language?: string
  /** Tax numbers by kind, for paid registrations. */
  taxIds?: Record<string, string>
  [key: string]: unknown
}

/** A member's membership in one client. */
export interface UserClient {
  /** id of the client */
  client: string
  createdAt?: IsoDate
  settings?: UserClientSettings
  information?: { metadata?: UserMetadata }
}

/** Authenticates the member at the activity-feed service. */
export interface StreamToken {
  token: string
}
