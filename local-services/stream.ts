import type { FastifyInstance, FastifyRequest } from 'fastify'

import { timeId, type TeamComment, type TeamPost } from './data/teamFeed'
import { refuse as refuseWith } from './requests'
import type { Member, World } from './world'

const FEED = 'feed/:client/group_:team'
const RECENT_COMMENTS = 5

interface FeedQuery {
  limit?: string
  id_lt?: string
  id_lte?: string
  id_gte?: string
  withReactionCounts?: string
  withRecentReactions?: string
  withOwnReactions?: string
}

/** Stands in for the activity-feed service, as its client library expects it. */
export const registerStream = (app: FastifyInstance, world: World) => {
  const base = '/stream/v1.0'

  app.post<{ Body: { id: string; data?: object } }>(`${base}/user`, request => {
    requireReader(world, request)
    const { id, data = {} } = request.body
    const member = world.members.get(id)
    return { id, data: member ? authorData(member) : data }
  })

  app.get<{ Params: { client: string; team: string }; Querystring: FeedQuery }>(
    `${base}/enrich/${FEED}`,
    request => {
      requireReader(world, request)
      const { client, team } = request.params
      const posts = [...world.posts.values()].filter(post => post.team === team)
      const { results, next } = newestFirst(posts, request.query, 25)
      return {
        results: results.map(post => postRecord(world, post, request.query)),
        next: next && `/api/v1.0/enrich/feed/${client}/group_${team}/?${next}`,
      }
    },
  )

  app.post<{ Params: { team: string }; Body: Omit<TeamPost, 'id' | 'team' | 'time'> }>(
    `${base}/${FEED}`,
    request => {
      const author = requireReader(world, request)
      const { body } = request
      if (body.actor !== referenceTo(author._id)) refuse(403, 'Members post for themselves only')
      const time = new Date().toISOString()
      const post: TeamPost = { ...body, id: timeId(time), team: request.params.team, time }
      world.posts.set(post.id, post)
      const { team: _team, ...record } = post
      return record
    },
  )

  app.delete<{ Params: { id: string } }>(`${base}/${FEED}/:id`, request => {
    removePost(world, request.params.id, requireReader(world, request))
    return {}
  })

  app.post<{ Body: Pick<TeamComment, 'activity_id' | 'kind' | 'data'> }>(
    `${base}/reaction`,
    request => {
      const author = requireReader(world, request)
      const { activity_id, kind, data } = request.body
      found(world.posts.get(activity_id), 'post')
      const created_at = new Date().toISOString()
      const id = timeId(created_at)
      const comment: TeamComment = { id, activity_id, kind, data, created_at, user: author._id }
      world.comments.set(id, comment)
      return commentRecord(world, comment)
    },
  )

  app.get<{ Params: { post: string; kind: string }; Querystring: FeedQuery }>(
    `${base}/reaction/activity_id/:post/:kind`,
    request => {
      requireReader(world, request)
      const { post, kind } = request.params
      const comments = commentsOf(world, post).filter(comment => comment.kind === kind)
      const { results, next } = newestFirst(comments, request.query, 10)
      return {
        results: results.map(comment => commentRecord(world, comment)),
        next: next && `/api/v1.0/reaction/activity_id/${post}/${kind}/?${next}`,
      }
    },
  )

  app.delete<{ Params: { id: string } }>(`${base}/reaction/:id`, request => {
    const member = requireReader(world, request)
    const comment = found(world.comments.get(request.params.id), 'comment')
    if (comment.user !== member._id) refuse(403, 'This comment is by another member')
    world.comments.delete(comment.id)
    return {}
  })
}

/** Deletes a post of this member, with all comments. */
export const removePost = (world: World, id: string, member: Member) => {
  const post = found(world.posts.get(id), 'post')
  if (post.actor !== referenceTo(member._id)) refuse(403, 'This post is by another member')
  world.posts.delete(id)
  for (const comment of commentsOf(world, id)) world.comments.delete(comment.id)
}

/**
 * Returns the member that the JSON web token names in `user_id`. Without one, the request ends with
 * status 403.
 */
const requireReader = (world: World, request: FastifyRequest): Member => {
  const member = world.members.get(userIdOf(request.headers.authorization) ?? '')
  if (member && !member.isDeleted) return member
  return refuse(403, 'The token is missing or not valid')
}

/** This service words every refusal as a `detail`. */
const refuse = (status: 403 | 404, detail: string) =>
  refuseWith(status, detail, { detail, status_code: status, code: status === 403 ? 17 : 16 })

const found = <Item>(record: Item | undefined, name: string): Item =>
  record ?? refuse(404, `There is no such ${name}`)

const userIdOf = (token = ''): string | undefined => {
  try {
    return JSON.parse(Buffer.from(token.split('.')[1] ?? '', 'base64url').toString()).user_id
  } catch {
    return undefined
  }
}

const referenceTo = (memberId: string) => `SU:${memberId}`

/** One page, and the query for the next one. The query is empty after the last page. */
const newestFirst = <Item extends { id: string }>(
  items: Item[],
  { id_lt, id_lte, id_gte, limit }: FeedQuery,
  usualLimit: number,
) => {
  const size = Number(limit) || usualLimit
  const matches = items
    .filter(
      ({ id }) => (!id_lt || id < id_lt) && (!id_lte || id <= id_lte) && (!id_gte || id >= id_gte),
    )
    .sort((one, other) => (one.id < other.id ? 1 : -1))
  const results = matches.slice(0, size)
  const next = matches.length > size ? `id_lt=${results.at(-1)?.id}&limit=${size}` : ''
  return { results, next }
}

const postRecord = (world: World, { team: _team, ...post }: TeamPost, query: FeedQuery) => {
  const comments = newestFirst(commentsOf(world, post.id), {}, RECENT_COMMENTS).results
  const count = commentsOf(world, post.id).length
  return {
    ...post,
    actor: authorRecord(world, post.actor.replace('SU:', '')),
    ...(query.withReactionCounts === 'true' && {
      reaction_counts: count ? { comment: count } : {},
    }),
    ...(query.withRecentReactions === 'true' && {
      latest_reactions: count
        ? { comment: comments.map(comment => commentRecord(world, comment)) }
        : {},
    }),
    ...(query.withOwnReactions === 'true' && { own_reactions: {} }),
  }
}

const commentsOf = (world: World, postId: string) =>
  [...world.comments.values()].filter(comment => comment.activity_id === postId)

const commentRecord = (world: World, comment: TeamComment) => ({
  ...comment,
  user: authorRecord(world, comment.user),
  user_id: comment.user,
})

/** The author of a post or comment. For a deleted account, the record has an error and no data. */
const authorRecord = (world: World, memberId: string) => {
  const member = world.members.get(memberId)
  if (member && !member.isDeleted) return { id: memberId, data: authorData(member) }
  return {
    id: memberId,
    error: 'ReferenceNotFound',
    reference: referenceTo(memberId),
    reference_type: 'user',
  }
}

const authorData = ({ name, picture, groups = [] }: Member) => ({
  name,
  picture,
  ranks: Object.fromEntries(groups.map(({ group, rank }) => [group, rank])),
})
