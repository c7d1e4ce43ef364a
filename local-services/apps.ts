import type { FastifyInstance } from 'fastify'
import type { PushedActivity, UserApp } from '@/engine/utils/records'

import { pointsOf } from './data/activities'
import { idOf } from './data/sample'
import { updateParticipationsOf } from './progress'
import { found, refuse, requireMember, requireSelf } from './requests'
import {
  addFeedItem,
  clientOf,
  newId,
  type Connection,
  type StoredActivity,
  type World,
} from './world'

/** Trackers, the members' connections to them, and the activities that come in. */
export const registerApps = (app: FastifyInstance, world: World) => {
  registerConnections(app, world)
  registerPulls(app, world)
  registerActivities(app, world)
}

interface ConnectionParams {
  user: string
  app: string
}

const registerConnections = (app: FastifyInstance, world: World) => {
  app.get('/apps/apps', () => ({
    data: clientOf(world, idOf('c', 1)).supportedApps?.apps ?? [],
  }))

  app.get<{ Params: { user: string } }>('/apps/users/:user/apps', ({ params }) => ({
    data: connectionsOf(world, params.user).map(withoutUser),
  }))

  app.post<{ Params: ConnectionParams }>('/apps/users/:user/apps/:app', request => {
    const member = requireSelf(world, request, request.params.user)
    return withoutUser(connect(world, member._id, request.params.app))
  })

  app.delete<{ Params: ConnectionParams }>('/apps/users/:user/apps/:app', request => {
    const member = requireSelf(world, request, request.params.user)
    const connection = found(connectionOf(world, member._id, request.params.app), 'connection')
    world.connections = world.connections.filter(held => held !== connection)
    return withoutUser(connection)
  })

  app.put<{ Params: ConnectionParams; Body: { update?: { 'pull.lastAt'?: string | number } } }>(
    '/apps/users/:user/apps/:app',
    request => {
      const member = requireSelf(world, request, request.params.user)
      const { app: name } = request.params
      // Members never connect the phone's health store themselves, so its connection is created here.
      const connection =
        name === 'apple'
          ? connect(world, member._id, name)
          : found(connectionOf(world, member._id, name), 'connection')
      const lastAt = request.body.update?.['pull.lastAt']
      if (lastAt) connection.pull = { ...connection.pull, lastAt }
      return withoutUser(connection)
    },
  )
}

const connectionsOf = (world: World, userId: string) =>
  world.connections.filter(({ user }) => user === userId)

const connectionOf = (world: World, userId: string, name: string) =>
  connectionsOf(world, userId).find(({ app }) => app === name)

const withoutUser = ({ user: _user, ...connection }: Connection): UserApp => connection

/** Returns the member's connection to the tracker, and creates it if there is none. */
export const connect = (world: World, user: string, name: string) => {
  const held = connectionOf(world, user, name)
  if (held) return held
  const createdAt = new Date().toISOString()
  const connection = { user, app: name, createdAt, isValid: true, pull: {} }
  world.connections.push(connection)
  addFeedItem(world, user, { type: 'userApp', resourceId: name, payload: { name } })
  return connection
}

const registerPulls = (app: FastifyInstance, world: World) => {
  app.get<{ Params: { user: string } }>('/apps/apps/:user', request => {
    const member = requireSelf(world, request, request.params.user)
    const id = newId(world, '5')
    world.pulls.set(id, { user: member._id, reads: 0 })
    return { meta: { pullTransactionId: id } }
  })

  app.get<{ Params: { id: string } }>('/apps/apps/pull/:id/result', ({ params }) => {
    const pull = found(world.pulls.get(params.id), 'pull')
    pull.reads += 1
    const status = pull.reads > 1 ? 'SYNCED' : 'PENDING'
    const apps = connectionsOf(world, pull.user).map(({ app: name }) => [
      name,
      { status, activities: [] },
    ])
    return { apps: Object.fromEntries(apps) }
  })
}

const registerActivities = (app: FastifyInstance, world: World) => {
  app.post<{
    Params: { app: string }
    Querystring: { userId?: string }
    Body: { activity?: PushedActivity }
  }>('/apps/apps/:app/push', request => {
    const member = requireSelf(world, request, request.query.userId ?? '')
    const { activity } = request.body
    if (!activity) return refuse(400, 'The activity is missing')
    const { app: name } = request.params
    if (name === 'apple') connect(world, member._id, name)
    addActivity(world, member._id, name, activity)
    return {}
  })

  app.get<{ Params: { user: string } }>('/apps/users/:user/activities/manual', request => {
    requireMember(world, request)
    const today = new Date().toISOString().slice(0, 10)
    const usedTypes = [...world.activities.values()]
      .filter(
        ({ user, isUserCreated, date }) =>
          user === request.params.user && isUserCreated && date.startsWith(today),
      )
      .map(({ type }) => type)
    const types = clientOf(world, idOf('c', 1)).vandrelActivitiesType ?? []
    return Object.fromEntries(
      types.map(type => [type, { canBeCreated: !usedTypes.includes(type) }]),
    )
  })

  app.delete<{ Params: { user: string; id: string } }>(
    '/apps/users/:user/activities/:id',
    request => {
      const member = requireSelf(world, request, request.params.user)
      const activity = found(world.activities.get(request.params.id), 'activity')
      if (activity.user !== member._id) refuse(403, 'This is the activity of another member')
      world.activities.delete(activity._id)
      updateParticipationsOf(world, member._id)
      return {}
    },
  )
}

/**
 * Adds an activity that a tracker sent. A daily record replaces the one of the same day. A workout
 * that the iOS health store sends again is ignored.
 */
const addActivity = (world: World, user: string, app: string, pushed: PushedActivity) => {
  const activity = readActivity(pushed, app)
  const day = activity.isDaily ? dayNamedBy(pushed, activity.date) : undefined
  const isSame = (held: StoredActivity) =>
    held.user === user &&
    held.app?.name === app &&
    (activity.isDaily
      ? Boolean(held.isDaily) &&
        held.type === activity.type &&
        (held.namedDay ?? held.date.slice(0, 10)) === day
      : app === 'apple' && !held.isDaily && held.date === activity.date)
  const held = activity.isUserCreated ? undefined : [...world.activities.values()].find(isSame)
  if (held && !activity.isDaily) return
  const _id = held?._id ?? newId(world, 'ac')
  const label = clientOf(world, idOf('c', 1)).supportedApps?.apps?.find(({ name }) => name === app)
  world.activities.set(_id, {
    ...activity,
    namedDay: day,
    _id,
    user,
    app: { name: app, label: label?.display?.label ?? app },
    points: pointsOf(activity),
    isValid: true,
    issues: [],
    addedAt: new Date().toISOString(),
  })
  updateParticipationsOf(world, user)
}

/**
 * The calendar day that the phone named for a daily record. While the member travels, the records
 * of two such days can fall on the same day in UTC.
 */
const dayNamedBy = ({ date, startDate }: PushedActivity, dated: string) =>
  (date === undefined ? String(startDate ?? dated) : new Date(date).toISOString()).slice(0, 10)

/**
 * Converts the data of a tracker to an activity. Each tracker has its own field names for date and
 * amount.
 */
const readActivity = (pushed: PushedActivity, app: string) => {
  const { type = 'Workout', start, startDate, value, date, timeZone, ...fields } = pushed
  const isDailyOfApple =
    app === 'apple' &&
    ['Walking', 'Wheelchair'].includes(type) &&
    startDate !== undefined &&
    value !== undefined
  const moment = date ?? start ?? startDate
  const readable = readDate(moment, Number(timeZone ?? 0))
  if (Number.isNaN(readable.getTime())) return refuse(400, 'The date cannot be read')
  // Daily steps are dated midnight UTC, which is still the day before west of Greenwich.
  const minutesOffUtc = app === 'vandrel' && fields.isDaily ? Number(fields.timezone) : 0
  if (minutesOffUtc < 0) readable.setTime(readable.getTime() - minutesOffUtc * 60 * 1000)
  return {
    ...fields,
    type,
    date: readable.toISOString(),
    ...(isDailyOfApple && { steps: Number(value) }),
    isDaily: Boolean(fields.isDaily) || isDailyOfApple,
    isUserCreated: Boolean(fields.isUserCreated),
  }
}

/** Parses a date. The iOS health store writes "2026-05-01 18-30-00", in the member's time zone. */
const readDate = (moment: unknown, hoursOffUtc: number) => {
  const [, day, hour, minute, second] =
    /^(\d{4}-\d\d-\d\d)[ T](\d\d)-(\d\d)-(\d\d)$/.exec(String(moment)) ?? []
  if (!day) return new Date((moment as string | number | undefined) ?? Date.now())
  const utc = new Date(`${day}T${hour}:${minute}:${second}Z`).getTime()
  return new Date(utc - hoursOffUtc * 60 * 60 * 1000)
}
