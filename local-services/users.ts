import type { FastifyInstance } from 'fastify'

import type { Group, User, UserClient, UserClientSettings } from '@/engine/utils/records'

import { idOf } from './data/sample'
import { found, requireMember, requireSelf } from './requests'
import { addFeedItem, groupRecord, membershipOf, type Member, type World } from './world'

interface ClientParams {
  user: string
  client: string
}

/** Members, with their memberships in clients. */
export const registerUsers = (app: FastifyInstance, world: World) => {
  const activeMember = (id: string) => {
    const member = found(world.members.get(id), 'member')
    return member.isDeleted ? found<Member>(undefined, 'member') : member
  }
  const heldMembership = (member: Member, client: string) =>
    found(membershipOf(world, member, client), 'membership')

  app.get<{
    Params: { user: string }
    Querystring: { clientId?: string; withGroup?: string }
  }>('/users/users/:user', request => {
    requireMember(world, request)
    const { clientId = idOf('c', 1), withGroup } = request.query
    const member = activeMember(request.params.user)
    const client = membershipOf(world, member, clientId)
    return userRecord(world, member, client, withGroup === 'true')
  })

  app.get<{ Params: { user: string }; Querystring: { clientId?: string } }>(
    '/users/users/:user/clients',
    request => {
      requireMember(world, request)
      const member = activeMember(request.params.user)
      const ids = new Set([...world.clients.keys(), ...(request.query.clientId ?? '').split(',')])
      ids.delete('')
      return { data: [...ids].flatMap(id => membershipOf(world, member, id) ?? []) }
    },
  )

  app.get<{ Params: ClientParams }>('/users/users/:user/clients/:client', request => {
    requireMember(world, request)
    return heldMembership(activeMember(request.params.user), request.params.client)
  })

  app.put<{
    Params: ClientParams
    Body: { settings?: UserClientSettings; metadata?: Record<string, unknown> }
  }>('/users/users/:user/clients/:client', request => {
    const member = requireSelf(world, request, request.params.user)
    const membership = heldMembership(member, request.params.client)
    const { settings, metadata } = request.body
    if (settings) membership.settings = settings
    if (metadata) membership.information = { ...membership.information, metadata }
    return membership
  })

  app.put<{ Params: ClientParams; Body: { settings?: UserClientSettings } }>(
    '/users/users/:user/clients/:client/settings',
    request => {
      const member = requireSelf(world, request, request.params.user)
      heldMembership(member, request.params.client).settings = request.body.settings ?? {}
      return {}
    },
  )

  app.put<{ Params: { user: string }; Body: Partial<Member> & { 'locations.timezone'?: string } }>(
    '/users/users/:user',
    request => {
      const member = requireSelf(world, request, request.params.user)
      const { 'locations.timezone': timezone, ...profile } = request.body
      changeProfile(member, profile)
      if (timezone) member.locations = { ...member.locations, timezone }
      return {}
    },
  )

  app.get<{ Params: { user: string } }>('/users/users/:user/token/stream', request => {
    const member = requireSelf(world, request, request.params.user)
    return { token: streamToken(member._id) }
  })

  app.delete<{ Params: { user: string; group: string } }>(
    '/users/users/:user/groups/:group',
    request => {
      const member = requireSelf(world, request, request.params.user)
      const { group: id } = request.params
      found(
        member.groups?.find(({ group }) => group === id),
        'membership',
      )
      member.groups = member.groups?.filter(({ group }) => group !== id)
      addFeedItem(world, member._id, {
        type: 'group',
        resourceId: id,
        payload: { name: world.groups.get(id)?.name, isDeleted: true },
      })
      return {}
    },
  )

  app.delete<{ Params: ClientParams }>('/users/users/:user/clients/:client', request => {
    const member = requireSelf(world, request, request.params.user)
    world.memberships.set(`${member._id}/${request.params.client}`, null)
    member.refusedSignIns = member.signIns
    return {}
  })

  app.delete<{ Params: { user: string } }>('/users/users/:user', request => {
    const member = requireSelf(world, request, request.params.user)
    member.isDeleted = true
    member.refusedSignIns = member.signIns
    return {}
  })
}

/** Merges a profile into the member's. Each field is replaced as a whole. */
export const changeProfile = (member: Member, profile: Partial<Member>) => {
  for (const field of profileFields) {
    if (field in profile) Object.assign(member, { [field]: profile[field] })
  }
  if (!profile.name && ('first_name' in profile || 'last_name' in profile)) {
    member.name = [member.first_name, member.last_name].filter(Boolean).join(' ')
  }
}

const profileFields = [
  'first_name',
  'last_name',
  'name',
  'email',
  'picture',
  'gender',
  'birthday',
  'gears',
  'locations',
] as const satisfies (keyof Member)[]

const userRecord = (
  world: World,
  member: Member,
  client: UserClient | undefined,
  withGroup: boolean,
): User<Group> | User<string> => {
  const {
    key: _key,
    isDeleted: _isDeleted,
    signIns: _signIns,
    refusedSignIns: _refusedSignIns,
    membership: _membership,
    ...user
  } = member
  if (!withGroup) return { ...user, client }
  const groups = member.groups?.flatMap(({ group: id, ...membership }) => {
    const group = world.groups.get(id)
    return group ? [{ ...membership, group: groupRecord(world, group) }] : []
  })
  return { ...user, client, groups }
}

/**
 * A JSON web token with `user_id`. The activity-feed client accepts nothing else, but does not
 * check the signature.
 */
const streamToken = (userId: string) => {
  const part = (value: object) => Buffer.from(JSON.stringify(value)).toString('base64url')
  return `${part({ alg: 'none', typ: 'JWT' })}.${part({ user_id: userId })}.${part({})}`
}
