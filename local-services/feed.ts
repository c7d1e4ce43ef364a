import type { FastifyInstance } from 'fastify'

import type { FeedItem } from '@/engine/utils/records'

import { activityItem } from './activityRecords'
import { BUSY_MEMBER, getBusyFeed } from './data/busyFeed'
import { challengePayload } from './participations'
import { requireMember } from './requests'
import type { World } from './world'

const PAGE = 15
const DAYS_KEPT = 50

/** What happened to a member, newest first. */
export const registerFeed = (app: FastifyInstance, world: World) => {
  app.get<{ Params: { user: string }; Querystring: { next?: string } }>(
    '/feed/feed/users/:user',
    request => {
      requireMember(world, request)
      const { next } = request.query
      const rest = itemsOf(world, request.params.user).filter(item => !next || placeOf(item) < next)
      const data = rest.slice(0, PAGE)
      const last = data.at(-1)
      const hasNext = rest.length > PAGE
      return { data, meta: { hasNext, ...(hasNext && last && { next: placeOf(last) }) } }
    },
  )
}

const itemsOf = (world: World, user: string): FeedItem[] => {
  if (user === BUSY_MEMBER) return getBusyFeed(world)
  const oldest = new Date(Date.now() - DAYS_KEPT * 24 * 60 * 60 * 1000).toISOString()
  const activities = [...world.activities.values()]
    .filter(activity => activity.user === user)
    .map(activityItem)
  const rewards = world.redemptions
    .filter(redemption => redemption.user === user)
    .map(({ _id, date = '', brand, title, imgLogo }): FeedItem => {
      return { type: 'reward', date, resourceId: _id, payload: { brand, offer: title, imgLogo } }
    })
  const others = world.feedItems
    .filter(item => item.user === user)
    .map(item => {
      const { user: _user, ...shown } = item
      return item.type === 'challenge'
        ? ({ ...shown, payload: challengePayload(world, item) } as FeedItem)
        : shown
    })
  return [...activities, ...rewards, ...others]
    .filter(({ date }) => date >= oldest)
    .sort((one, other) => (placeOf(one) < placeOf(other) ? 1 : -1))
}

/** Also orders items of the same moment, so that no page starts with an item that was already shown. */
const placeOf = ({ date, type, resourceId = '' }: FeedItem) => `${date}_${type}_${resourceId}`
