import type {
  ActivityRecord,
  Challenge,
  Client,
  FeedItem,
  Group,
  InstantWinPrize,
  IsoDate,
  Order,
  Product,
  Reward,
  User,
  UserApp,
  UserClient,
  UserReward,
} from '@/engine/utils/records'

import type { StoredArticle, StoredCollection, StoredTag } from './data/articles'
import type { StoredCoupon } from './data/coupons'
import { FIRST_ADDED, idOf } from './data/sample'
import type { TeamComment, TeamPost } from './data/teamFeed'
import { found, refuse, tokenOf } from './requests'

/**
 * Everything that the local services hold, in memory. Most records lie in maps under their `_id`.
 * A reset replaces every field at once: read `world.challenges` anew in each request.
 */
export interface World {
  /** The moment that all dates of the sample records are worked out from. */
  startedAt: Date
  /** URL of this server, without a slash at the end. */
  origin: string
  clients: Map<string, Client>
  members: Map<string, Member>
  /** Memberships that were read or changed; null once deleted. Use `membershipOf`. */
  memberships: Map<string, UserClient | null>
  groups: Map<string, StoredGroup>
  challenges: Map<string, StoredChallenge>
  participations: Participation[]
  teams: Map<string, ChallengeTeam>
  products: Map<string, Product>
  orders: Map<string, StoredOrder>
  rewards: Map<string, Reward>
  redemptions: Redemption[]
  activities: Map<string, StoredActivity>
  /**
   * Items that the feed shows besides activities and redeemed rewards, which have their own
   * records.
   */
  feedItems: StoredFeedItem[]
  connections: Connection[]
  /** Pulls from trackers, with the number of times that their result was requested. */
  pulls: Map<string, { user: string; reads: number }>
  prizes: StoredPrize[]
  /** Uploaded pictures, by their path below /assets/. */
  uploads: Map<string, Upload>
  /** Coupons by code. */
  coupons: Map<string, StoredCoupon>
  articles: Map<string, StoredArticle>
  articleTags: Map<string, StoredTag>
  collections: Map<string, StoredCollection>
  /** Posts of the teams' feeds, and the comments on them. */
  posts: Map<string, TeamPost>
  comments: Map<string, TeamComment>
  /** What the stand-ins for analytics, engagement and crash reports have received. */
  received: Received
  /** How many records of a kind were added to the samples, by the letter of their ids. */
  added: Record<string, number>
}

export interface Received {
  analytics: { event: string; properties: Record<string, unknown> }[]
  engagement: { name: string; properties: unknown; userId?: string }[]
  crashReports: Record<string, unknown>[]
}

export interface Member extends Omit<User<string>, 'client'> {
  /** What the sample member stands for: "full", "ready", ... */
  key?: string
  isDeleted?: boolean
  /** The number of the last sign-in, and of the last one whose token is refused (-1: none). */
  signIns: number
  refusedSignIns: number
  /** The initial membership of this member in every client. */
  membership: Omit<UserClient, 'client'>
}

/**
 * A company or team. `parent` is the group above it, which can be a team too. Responses contain
 * groups as `groupRecord` returns them, where `parent` is the company.
 */
export type StoredGroup = Omit<Group, 'children' | 'groupParent' | 'membersCount'>

export interface StoredChallenge extends Omit<
  Challenge,
  'userChallenge' | 'groupChallenge' | 'participants'
> {
  /** The code that members have to type to enter. */
  code?: string
  /** Ids of products. Members have to pay for one of them to enter. */
  products?: string[]
  isPromoted?: boolean
}

/** A member takes part, or a whole group with everyone in it. Totals follow from the activities. */
export interface Participation {
  _id: string
  challenge: string
  user?: string
  group?: string
  status: 'ON_GOING' | 'SUCCESS'
  /** Activities that were sent before do not count. */
  startedAt: IsoDate
  finishedAt?: IsoDate
  /** Set if the result was decided by hand, so that activities do not change it. */
  isSetByHand?: boolean
  completionCounter: number
  metaData?: { lastSeenAt?: IsoDate }
  /** Whether the member won the draw. Undefined before the draw. */
  hasWon?: boolean
}

/** A team that members founded inside a challenge. */
export interface ChallengeTeam {
  _id: string
  challenge: string
  name: string
  /** Lets others find the team. */
  code: string
  display: { description?: string; emoji?: string; color?: string }
  capacity: number
  createdAt: IsoDate
  /** The founder comes first, with the rank "leader". */
  members: { user: string; rank: 'leader' | 'member' }[]
}

export interface StoredOrder extends Order {
  _id: string
  user: string
  product: string
  /** The amount to pay, in cents. */
  amount: number
  /** The status that the card simulator has given the payment, once a card was confirmed. */
  cardStatus?: string
}

export type Connection = UserApp & { user: string }
export type Redemption = UserReward & { user: string }
export type StoredActivity = ActivityRecord & {
  _id: string
  user: string
  date: IsoDate
  /** The calendar day that the phone named for a daily record. */
  namedDay?: string
  /** When the activity was sent. */
  addedAt: IsoDate
}
export type StoredFeedItem = FeedItem & { user: string }
export type StoredPrize = InstantWinPrize & { _id: string; challenge: string }

interface Upload {
  data: Buffer
  type: string
}

/**
 * Returns a client's record. For an id that no sample client has, it creates a copy of the Demo
 * record.
 */
export const clientOf = (world: World, id: string): Client => {
  const held = world.clients.get(id)
  if (held) return held
  if (!/^[0-9a-f]{24}$/i.test(id)) return refuse(404, 'There is no such client')
  const [demo] = world.clients.values()
  const client = { ...structuredClone(found(demo)), _id: id }
  world.clients.set(id, client)
  return client
}

/** A member has a membership in every client, until it is deleted. */
export const membershipOf = (world: World, member: Member, clientId: string) => {
  const key = `${member._id}/${clientId}`
  const held = world.memberships.get(key)
  if (held !== undefined) return held ?? undefined
  const membership: UserClient = { client: clientId, ...structuredClone(member.membership) }
  world.memberships.set(key, membership)
  return membership
}

/** Returns an id that no record has or had, not even a deleted one. */
export const newId = (world: World, kind: string) => {
  const count = world.added[kind] ?? 0
  world.added[kind] = count + 1
  return idOf(kind, FIRST_ADDED + count)
}

/** Signs the member in and returns a new token. Deleted memberships are restored. */
export const signIn = (world: World, member: Member) => {
  member.signIns += 1
  for (const [key, membership] of world.memberships) {
    if (!membership && key.startsWith(member._id)) world.memberships.delete(key)
  }
  return tokenOf(member, member.signIns)
}

/** A group as responses contain it: with its company, its size and, if requested, its children. */
export const groupRecord = (
  world: World,
  group: StoredGroup,
  { withChildren = false } = {},
): Group => {
  const company = companyOf(world, group)
  const children = childrenOf(world, group._id)
  return {
    ...group,
    membersCount: membersOfGroup(world, group._id).filter(({ isDeleted }) => !isDeleted).length,
    ...(company !== group && { parent: company._id, groupParent: groupRecord(world, company) }),
    ...(withChildren && {
      children: children.map(child => groupRecord(world, child, { withChildren })),
    }),
  }
}

/** The group at the top, which may be the group itself. */
const companyOf = (world: World, group: StoredGroup): StoredGroup => {
  const parent = group.parent ? world.groups.get(group.parent) : undefined
  return parent ? companyOf(world, parent) : group
}

export const childrenOf = (world: World, groupId: string) =>
  [...world.groups.values()].filter(({ parent }) => parent === groupId)

/** Everyone in the group or in one below it. */
export const membersOfGroup = (world: World, groupId: string): Member[] => {
  const ids = new Set(withDescendants(world, groupId))
  return [...world.members.values()].filter(member =>
    member.groups?.some(({ group }) => ids.has(group)),
  )
}

const withDescendants = (world: World, groupId: string): string[] => [
  groupId,
  ...childrenOf(world, groupId).flatMap(({ _id }) => withDescendants(world, _id)),
]

/** Adds an item with the current date to the member's feed. */
export const addFeedItem = (world: World, user: string, item: Omit<FeedItem, 'date'>) => {
  world.feedItems.push({ ...item, user, date: new Date().toISOString() } as StoredFeedItem)
}
