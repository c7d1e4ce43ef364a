import type { Display, IsoDate } from './answers'
import type { ClientFeatures } from './clients'

export interface GroupDisplay {
  /** The title of a company, shown on its hub. */
  title?: string
  subtitle?: string
  /** URL */
  logo?: string
  emoji?: string
  color?: string
  /** URL */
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
  /** The code with which members join the group. */
  code?: string
  /** id of the company that the group belongs to, however many levels lie between */
  parent?: string
  /** The company's record, if the request asked for it. */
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
  /** Only for challenge teams, and only if the request asked for members. */
  members?: GroupMember[]
  /** Only for challenge teams: the team is full when `membersCount` reaches it. */
  capacity?: number
  createdAt?: IsoDate
}

export interface GroupMembership<Held extends Group | string = Group> {
  group: Held
  createdAt?: IsoDate
  /** "member", "ambassador" */
  rank?: string
}

/** A response of the groups service, which names its lists `results`. */
export interface GroupResults {
  results: Group[]
}

/** The groups service's response for the teams of a challenge, which names the list `data`. */
export interface ResourceGroupList {
  data: Group[]
  metaData: { hasNext?: boolean }
}
