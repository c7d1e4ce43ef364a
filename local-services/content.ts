import type { FastifyInstance } from 'fastify'

import type { Text } from './data/sample'
import { holdsText, requireMember } from './requests'
import { membershipOf, type World } from './world'

/** Collections of articles: each stands for one tag of the blog. */
export const registerContent = (app: FastifyInstance, world: World) => {
  app.get<{ Querystring: { language?: string; search?: string } }>(
    '/content/collections',
    request => {
      requireMember(world, request)
      const { language, search } = request.query
      const data = [...world.collections.values()]
        .filter(({ name, label }) => holdsText(search, name, ...label))
        .map(collection => ({
          ...collection,
          name: inLanguage(collection.label, language),
          label: inLanguage(collection.label, language),
          description: inLanguage(collection.description, language),
          gradient: world.articleTags.get(String(collection.wordpressTag))?.gradient,
        }))
      return { data }
    },
  )
}

export const inLanguage = ([en, fr]: Text, language: string | undefined) =>
  language?.startsWith('fr') ? fr : en

export const languageOf = (
  world: World,
  member: Parameters<typeof membershipOf>[1],
  clientId: string | undefined,
) => {
  const membership = clientId ? membershipOf(world, member, clientId) : member.membership
  return membership?.settings?.language ?? membership?.information?.metadata?.language
}
