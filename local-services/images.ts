import type { FastifyInstance } from 'fastify'

import { keepPicture } from './assets'
import { requireMember } from './requests'
import type { World } from './world'

/** Keeps pictures that the application made, such as those that members share. */
export const registerImages = (app: FastifyInstance, world: World) => {
  app.post<{ Body: Record<string, unknown> }>('/core/v3/images', request => {
    requireMember(world, request)
    const { bucket, destination, ...parts } = request.body
    const picture = Object.values(parts).find(part => Buffer.isBuffer(part))
    return { url: keepPicture(world, `${bucket}/${destination}`, picture) }
  })
}
