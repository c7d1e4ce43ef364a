import { existsSync, readFileSync } from 'node:fs'
import { join } from 'node:path'

import type { FastifyInstance, FastifyReply } from 'fastify'

import { createGradients, createLanding, createTopics } from './data/staticFiles'
import { drawPicture } from './pictures'
import { refuse } from './requests'
import type { World } from './world'

interface PictureRequest {
  Params: { '*': string }
  Querystring: { w?: string; h?: string }
}

/** Static files: the editions' logos, uploads, and a generated picture for every other image path. */
export const registerAssets = (app: FastifyInstance, world: World) => {
  const picture = (path: string) => `${world.origin}/assets/${path}`

  app.get('/assets/qel/static/json/activities-gradient.json', createGradients)

  app.get('/assets/qel/static/json/instant-win.json', () => {
    const list = (name: string) =>
      [1, 2, 3].map(number => picture(`instant-win/${name}-${number}.png`))
    return { win: list('win'), lose: list('lose') }
  })

  app.get('/assets/landing.json', () => createLanding(picture))
  app.get('/assets/topics.json', createTopics)

  app.get<PictureRequest>('/assets/*', (request, reply) => {
    const path = request.params['*']
    const upload = world.uploads.get(path)
    if (upload) return reply.type(upload.type).send(upload.data)
    const logo = findLogo(world, path)
    if (logo) return reply.type('image/png').send(readFileSync(logo))
    // Pictures of posts lie below `/staging/`. A deleted one returns 404, not a generated picture.
    const isDrawn = /\.(png|jpe?g)$/i.test(path) && !path.includes('/staging/')
    return isDrawn ? sendDrawing(reply, path, request.query) : reply.callNotFound()
  })

  // In older company records, the logo's URL is on the corporate product's website.
  app.get<PictureRequest>('/web/companies/*', (request, reply) =>
    sendDrawing(reply, `companies/${request.params['*']}`, request.query),
  )

  for (const [name, type] of [
    ['page.css', 'text/css'],
    ['page.js', 'text/javascript'],
  ] as const) {
    app.get(`/browser/${name}`, (_request, reply) =>
      reply.type(type).send(readFileSync(join(__dirname, 'browser', name))),
    )
  }
}

/** Stores an uploaded picture under its path below /assets/ and returns its URL. */
export const keepPicture = (world: World, path: string, data: unknown) => {
  if (!Buffer.isBuffer(data)) return refuse(400, 'The picture is missing')
  world.uploads.set(path, { data, type: typeOf(data) })
  return `${world.origin}/assets/${path.split('/').map(encodeURIComponent).join('/')}`
}

/** The file of an edition's logo or header. The path names either the edition or its client. */
const findLogo = (world: World, path: string) => {
  const [, client = ''] = /^clients\/(\w+)\/horizontalLogo\.png$/.exec(path) ?? []
  const name = world.clients.get(client)?.display?.name?.toLowerCase()
  const [, inFolder = `${name}/color_logo.png`] =
    /^0_client_icons\/app_clients_logo\/(\w+\/\w+\.png)$/.exec(path) ?? []
  const file = join(__dirname, 'logos', inFolder)
  return existsSync(file) ? file : undefined
}

const sendDrawing = (reply: FastifyReply, path: string, { w, h }: PictureRequest['Querystring']) =>
  reply.type('image/png').send(drawPicture(path, Number(w), Number(h)))

const typeOf = (data: Buffer) => {
  if (data[0] === 0x89) return 'image/png'
  if (data.subarray(0, 3).toString('latin1') === 'GIF') return 'image/gif'
  return data.subarray(8, 12).toString('latin1') === 'WEBP' ? 'image/webp' : 'image/jpeg'
}
