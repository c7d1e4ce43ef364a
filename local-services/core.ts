import type { FastifyInstance } from 'fastify'

import { keepPicture } from './assets'
import { refuse, requireMember, requireSelf } from './requests'
import { changeProfile } from './users'
import { addFeedItem, clientOf, membershipOf, type Member, type World } from './world'

/** Clients, and what members change of their own records. */
export const registerCore = (app: FastifyInstance, world: World) => {
  app.get<{ Params: { client: string } }>('/core/v3/clients/:client', ({ params }) =>
    clientOf(world, params.client),
  )
  registerMembers(app, world)
}

const registerMembers = (app: FastifyInstance, world: World) => {
  app.put<{
    Params: { user: string }
    Querystring: { 'client-id'?: string }
    Body: Partial<Member> & { client?: { information?: { metadata?: Record<string, unknown> } } }
  }>('/core/v3/users/:user', request => {
    const member = requireSelf(world, request, request.params.user)
    const { client, ...fields } = request.body
    changeProfile(member, fields)
    const metadata = client?.information?.metadata
    const membership = membershipOf(world, member, request.query['client-id'] ?? '')
    if (metadata && membership) membership.information = { ...membership.information, metadata }
    return {}
  })

  app.post<{ Params: { user: string }; Body: { image?: Buffer } }>(
    '/core/v3/users/:user/upload',
    request => {
      const member = requireSelf(world, request, request.params.user)
      const path = `avatars/${member._id}-${Date.now()}.jpg`
      member.picture = keepPicture(world, path, request.body.image)
      return {}
    },
  )

  app.post<{ Params: { group: string }; Body: { client?: string } }>(
    '/core/v3/groups/:group/members',
    request => {
      const member = requireMember(world, request)
      const group = world.groups.get(request.params.group)
      if (!group || group.isDeleted) {
        return refuse(400, 'There is no such group', { name: 'INVALID_GROUP' })
      }
      const createdAt = new Date().toISOString()
      const others = member.groups?.filter(held => held.group !== group._id) ?? []
      member.groups = [...others, { group: group._id, createdAt, rank: 'member' }]
      addFeedItem(world, member._id, {
        type: 'group',
        resourceId: group._id,
        payload: { name: group.name, isDeleted: false },
      })
      return {}
    },
  )
}
