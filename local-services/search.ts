import type { FastifyInstance, FastifyRequest } from 'fastify'

import type { Reward, SearchPage } from '@/engine/utils/records'

import { holdsText, refuse } from './requests'
import type { World } from './world'

interface SearchRequest {
  indexName?: string
  query?: string
  hitsPerPage?: number
  page?: number
  filters?: string
}

/**
 * Stands in for the hosted search, as its client library expects it. Its only index contains the
 * rewards.
 */
export const registerSearch = (app: FastifyInstance, world: World) => {
  app.post<{ Params: { index: string }; Body: SearchRequest }>(
    '/search/1/indexes/:index/query',
    request => {
      requireKey(request)
      return searchRewards(world, { ...request.body, indexName: request.params.index })
    },
  )

  app.post<{ Body: { requests: SearchRequest[] } }>('/search/1/indexes/:all/queries', request => {
    requireKey(request)
    return { results: request.body.requests.map(search => searchRewards(world, search)) }
  })
}

/** The client library sends id and key as headers, or in the query where headers cost a preflight. */
const requireKey = ({ headers, query }: FastifyRequest) => {
  const sent = { ...headers, ...(query as Record<string, string>) }
  if (!sent['x-algolia-application-id'] || !sent['x-algolia-api-key']) {
    refuse(403, 'Invalid Application-ID or API key', { status: 403 })
  }
}

const searchRewards = (
  world: World,
  { indexName, query, hitsPerPage = 20, page = 0, filters = '' }: SearchRequest,
): SearchPage<Reward & { objectID: string }> => {
  if (indexName !== 'rewards') refuse(404, `Index ${indexName} does not exist`, { status: 404 })
  const clauses = filters.split(' AND ').filter(Boolean)
  const matches = [...world.rewards.values()].filter(
    reward =>
      holdsText(query, reward.title, reward.brand) && clauses.every(clause => fits(reward, clause)),
  )
  return {
    hits: matches
      .slice(page * hitsPerPage, (page + 1) * hitsPerPage)
      .map(reward => ({ ...reward, objectID: reward._id })),
    nbHits: matches.length,
    nbPages: Math.ceil(matches.length / hitsPerPage),
    page,
  }
}

/** "categories:gear" asks for a category, a bare word for a flag that is set, "NOT word" for one that is not. */
const fits = (reward: Reward, clause: string): boolean => {
  if (clause.startsWith('NOT ')) return !fits(reward, clause.slice(4))
  const [field = '', value] = clause.split(':')
  const held = (reward as unknown as Record<string, unknown>)[field]
  return value === undefined ? Boolean(held) : [held].flat().includes(value)
}
