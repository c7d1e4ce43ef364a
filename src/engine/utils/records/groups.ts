import type { Display, IsoDate } from './answers'
import type { ClientFeatures } from './clients'

export interface GroupDisplay {
  /** Of a company, on its hub. */
  title?: string
  subtitle?: string
  /** address */
  logo?: string
  emoji?: string
  color?: string
  /** address */
  cover?: string
  description?: string
  customSplashscreenUrl?: string | null
}

export interface GroupMember {
  _id: string
  first_name?: string
  last_name?: string
  picture?: string
  /** "leader" leads the team. */
  rank?: string
}

/** A company, one of its teams, or a team that members founded inside a challenge. */
export interface Group {
  _id: string
  name?: string
  /** Opens the group to who joins. */
  code?: string
  /** id of the group above */
  parent?: string
  /** The group above, where the whole record was asked for. */
  groupParent?: Group
  children?: Group[]
  /** What the levels below a company are called. */
  groupsLabel?: { label: string; position: number }[]
  isDeleted?: boolean
  features?: ClientFeatures
  settings?: { hasLiteFeatures?: boolean }
  membersCount?: number
  display?: Display<GroupDisplay>
  /** Older display record of one edition's companies. */
  marvo?: { logo?: string }
  /** Challenge teams: only when asked for with members. */
  members?: GroupMember[]
  /** Challenge teams: full when `membersCount` reaches it. */
  capacity?: number
  createdAt?: IsoDate
}

export interface GroupMembership<Held extends Group | string = Group> {
  group: Held
  createdAt?: IsoDate
  /** "member", "ambassador" */
  rank?: string
}

/** The groups service names its lists `results`, ... */
export interface GroupResults {
  results: Group[]
}

/** ... but for the teams of a challenge. */
export interface ResourceGroupList {
  data: Group[]
  metaData: { hasNext?: boolean }
}
