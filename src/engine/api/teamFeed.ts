import type { StreamClient } from 'getstream'

import { getBuildValue, getStreamAppConfig } from '@/config/build'
import { readList } from '@/engine/utils/readList'
import type { FeedUser, TeamComment, TeamPost } from '@/engine/utils/records'

// The index does not export this file: otherwise every start would load the client library.

export interface FeedAddress {
  /** The client's id. */
  feedGroup: string
  /** "group_" and the team's id. */
  feedId: string
}

/** Replaces the library's errors, which contain the whole request with the token. */
export class TeamFeedError extends Error {
  constructor(
    message: string,
    readonly status?: number,
    /** The service's own explanation of the error. */
    readonly detail?: string,
  ) {
    super(message)
    this.name = 'TeamFeedError'
  }
}

const PAGE_SIZE = 10

/**
 * One member's connection to the activity-feed service. Failed calls reject with a `TeamFeedError`.
 */
export class TeamFeedApi {
  /** Known once `connect` has succeeded. */
  currentUser?: FeedUser
  private client?: StreamClient
  private isEnded = false

  constructor(private readonly token: string) {}

  /** A member whom the service does not know yet is created with this data. */
  connect = async (data: FeedUser['data']) => {
    this.currentUser = await this.call(async client => {
      const { full } = await client.currentUser!.getOrCreate({ ...data })
      return recordOf<FeedUser>(full)
    })
  }

  /** After this, pending calls never settle, so that no response is used after the sign-out. */
  end = () => {
    this.isEnded = true
  }

  /** The newest posts, or those before the given one. */
  getPosts = ({ feedGroup, feedId }: FeedAddress, before?: string) =>
    this.call(async client =>
      pageOf<TeamPost>(
        await client.feed(feedGroup, feedId).get({
          limit: PAGE_SIZE,
          withOwnReactions: true,
          withReactionCounts: true,
          ...(before && { id_lt: before }),
        }),
      ),
    )

  /** A post with its newest comments, or undefined if this feed does not contain it. */
  getPost = ({ feedGroup, feedId }: FeedAddress, id: string) =>
    this.call(async client => {
      const answer = await client.feed(feedGroup, feedId).getActivityDetail(id, {
        withOwnChildren: true,
        withOwnReactions: true,
        withReactionCounts: true,
        withRecentReactions: true,
      })
      const [post] = pageOf<TeamPost>(answer).results
      return post?.id === id ? post : undefined
    })

  addPost = (
    { feedGroup, feedId }: FeedAddress,
    { image, text }: { image?: string; text: string },
  ) =>
    this.call(async client =>
      recordOf<TeamPost>(
        await client.feed(feedGroup, feedId).addActivity({
          actor: client.currentUser!.ref(),
          verb: 'post',
          // The service rejects an empty text.
          object: text || ' ',
          text,
          ...(image && { image }),
        }),
      ),
    )

  /** The comments of a post, newest first. */
  getComments = (postId: string, before?: string) =>
    this.call(async client =>
      pageOf<TeamComment>(
        await client.reactions.filter({
          activity_id: postId,
          kind: 'comment',
          limit: PAGE_SIZE,
          ...(before && { id_lt: before }),
        }),
      ),
    )

  addComment = (postId: string, text: string) =>
    this.call(async (client): Promise<TeamComment> => {
      const comment = recordOf<TeamComment>(await client.reactions.add('comment', postId, { text }))
      return { ...comment, user: comment.user ?? this.currentUser }
    })

  removeComment = (id: string) =>
    this.call(async client => {
      if (typeof (await client.reactions.delete(id)) !== 'object') throw new Error(INCOMPLETE)
    })

  private call = <Answer>(ask: (client: StreamClient) => Promise<Answer>) =>
    new Promise<Answer>((resolve, reject) => {
      const send = async () => ask((this.client ??= createClient(this.token)))
      send().then(
        answer => this.isEnded || resolve(answer),
        error => this.isEnded || reject(withoutRequest(error, this.token)),
      )
    })
}

const createClient = (token: string) => {
  const { connect } = require('getstream') as typeof import('getstream')
  const { apiKey = '', appId, region } = getStreamAppConfig()
  const api = getBuildValue('STREAM_URL')
  return connect(apiKey, token, appId, { location: region, ...(api && { urlOverride: { api } }) })
}

// On some systems, the library resolves with an incomplete response if the connection breaks.
const INCOMPLETE = 'The answer of the feed service is incomplete'

const recordOf = <Record>(answer?: { id?: string }) => {
  if (!answer?.id) throw new Error(INCOMPLETE)
  return answer as Record
}

const pageOf = <Item>(answer?: { next?: string; results?: unknown[] }) => {
  const results = readList(answer?.results as Item[] | undefined)
  if (!results) throw new Error(INCOMPLETE)
  return { results, hasNext: Boolean(answer?.next) }
}

interface LibraryError {
  message?: string
  response?: { status?: number; data?: { detail?: unknown } }
}

const withoutRequest = ({ message = '', response }: LibraryError, token: string) => {
  const clean = (text: string) => text.replaceAll(token, '…')
  const detail = response?.data?.detail
  return new TeamFeedError(
    clean(message),
    response?.status,
    typeof detail === 'string' ? clean(detail) : undefined,
  )
}
