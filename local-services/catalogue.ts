import { readdirSync, readFileSync } from 'node:fs'
import { join } from 'node:path'

import type { FastifyInstance } from 'fastify'

import type { World } from './world'

type Catalogue = Record<string, string>

/** The texts of the application: one response for each language, whatever projects the query names. */
export const registerCatalogue = (app: FastifyInstance, world: World) => {
  app.get<{ Params: { language: string } }>(
    '/catalogue/merge/:language/translations.json',
    (request, reply) => {
      const { language } = request.params
      if (!catalogueLanguages().includes(language)) {
        return reply.code(404).send({ message: `There are no texts in "${language}"` })
      }
      return reply.send(withWholeAddresses(readCatalogue(language), world.origin))
    },
  )
}

export const catalogueLanguages = () => readdirSync(FOLDER)

/** Reads the files at every call, so that a changed text shows after a reload of the application. */
export const readCatalogue = (language: string): Catalogue =>
  Object.assign({}, ...readCatalogueFiles(language).map(({ texts }) => texts))

export const readCatalogueFiles = (language: string) =>
  readdirSync(join(FOLDER, language)).map(name => ({
    name,
    texts: JSON.parse(readFileSync(join(FOLDER, language, name), 'utf8')) as Catalogue,
  }))

const FOLDER = join(__dirname, 'catalogue')

/**
 * Some texts are URLs. Those of local pages and pictures contain only a path, since the port can
 * change.
 */
const withWholeAddresses = (texts: Catalogue, origin: string): Catalogue =>
  Object.fromEntries(
    Object.entries(texts).map(([key, text]) => [
      key,
      /^\/(web|assets)\//.test(text) ? origin + text : text,
    ]),
  )
