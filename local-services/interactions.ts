import type { FastifyInstance } from 'fastify'

import { keepPicture } from './assets'
import { requireMember, requireSelf } from './requests'
import { removePost } from './stream'
import type { World } from './world'

/** Serves the team feeds: it stores the pictures of posts and deletes posts. */
export const registerInteractions = (app: FastifyInstance, world: World) => {
  app.post<{
    Body: { userId: string; shortId: string; uploadPath: string; clientId: string; image: Buffer }
  }>('/interactions/upload', request => {
    const { userId, shortId, uploadPath, clientId, image } = request.body
    requireSelf(world, request, userId)
    return { url: keepPicture(world, `${clientId}/staging/${uploadPath}/${shortId}.jpg`, image) }
  })

  app.delete<{ Querystring: { userId: string; clientId: string; imagePath: string } }>(
    '/interactions/image',
    request => {
      const { userId, clientId, imagePath } = request.query
      requireSelf(world, request, userId)
      world.uploads.delete(`${clientId}/staging/${imagePath}`)
      return {}
    },
  )

  // Posts and comments are stored by the activity-feed service. This service only gets a copy.
  for (const kind of ['activity', 'reaction']) {
    app.post(`/interactions/${kind}`, request => {
      requireMember(world, request)
      return request.body
    })
  }

  app.delete<{ Params: { id: string }; Querystring: { userId: string } }>(
    '/interactions/activity/:id',
    request => {
      const member = requireSelf(world, request, request.query.userId)
      removePost(world, request.params.id, member)
      return { removed: request.params.id }
    },
  )
}
