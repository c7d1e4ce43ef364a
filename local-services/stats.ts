import type { FastifyInstance } from 'fastify'

import type { CoinStats, UserStats } from '@/engine/utils/records'

import { coinsOf, sum, validActivities } from './activityRecords'
import { requireMember } from './requests'
import type { World } from './world'

interface StatsRequest {
  Params: { user: string }
  Querystring: {
    startAt?: string
    activitiesType?: string
    /** The name under which a list is sent. */
    'activitiesType[]'?: string | string[]
  }
}

/** A member's statistics since a given day. */
export const registerStats = (app: FastifyInstance, world: World) => {
  app.get<StatsRequest>('/stats/stats/users/:user/activities', request => {
    requireMember(world, request)
    const { startAt, activitiesType, 'activitiesType[]': list = activitiesType } = request.query
    // The application converts the types to lower case.
    const wantedTypes = list?.toString().toLowerCase().split(',')
    const activities = validActivities(world, request.params.user, readDay(startAt)).filter(
      ({ type }) => !wantedTypes || wantedTypes.includes(type.toLowerCase()),
    )
    const types = [...new Set(activities.map(({ type }) => type))]
    const data: UserStats = {
      pointsSum: sum(activities.map(({ points = 0 }) => points)),
      distanceSum: sum(activities.map(({ distance = 0 }) => distance)),
      aggregations: types.map(type => {
        const ofType = activities.filter(activity => activity.type === type)
        return { type, count: ofType.length, steps: sum(ofType.map(({ steps = 0 }) => steps)) }
      }),
    }
    return { data }
  })

  app.get<StatsRequest>('/stats/stats/users/:user/activities-coins', request => {
    requireMember(world, request)
    const _id = request.params.user
    const since = readDay(request.query.startAt)
    const activities = validActivities(world, _id, since)
    const { points, coins } = coinsOf(world, { _id }, since)
    const data: CoinStats = {
      allPointsSum: points,
      coinsSum: coins,
      distanceSum: sum(activities.map(({ distance = 0 }) => distance)),
      stepsSum: sum(activities.map(({ steps = 0 }) => steps)),
    }
    return { data }
  })
}

/** Parses "MM-DD-YYYY" or an ISO date. Returns 0 without a date, so that everything counts. */
const readDay = (text = '') => {
  const [, month, day, year] = /^(\d\d)-(\d\d)-(\d{4})$/.exec(text) ?? []
  const time = new Date(year ? `${year}-${month}-${day}` : text).getTime()
  return Number.isNaN(time) ? 0 : time
}
