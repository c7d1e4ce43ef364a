import type { LiteClient } from 'algoliasearch/lite'

import { getBuildValue } from '@/config/build'
import { inTime, PATIENCE } from '@/device/patience'
import { readList } from '@/engine/utils/readList'
import type { SearchPage } from '@/engine/utils/records'

export interface SearchQuery {
  /** "rewards" */
  index: string
  query?: string
  searchOptions?: Record<string, unknown>
}

type Queries = Parameters<LiteClient['search']>[0]

/** The hosted search service. */
export class Search {
  readonly client: LiteClient

  constructor(applicationId: string, apiKey: string) {
    // Loaded with the first search service, since the application starts without one.
    const { liteClient } = require('algoliasearch/lite') as typeof import('algoliasearch/lite')
    this.client = liteClient(applicationId, apiKey, {
      ...getHosts(),
      // In browsers and on phones, the connect timeout runs until the response begins.
      timeouts: { connect: PATIENCE, read: PATIENCE, write: PATIENCE },
      // Responses are not cached, since the stock changes with every redemption.
      responsesCache: keepsNothing,
      requestsCache: keepsNothing,
    })
  }

  requestIndex = async <Hit>({ index, query, searchOptions }: SearchQuery) => {
    // Without `inTime`, the client would wait for each of its hosts in turn, and longer each time.
    const { results } = await inTime(
      this.client.searchForHits<Hit>({ requests: [{ ...searchOptions, indexName: index, query }] }),
    )
    const page = results[0] as SearchPage<Hit>
    readList(page.hits)
    return page
  }

  requestMultipeIndexes = (queries: Queries) => this.client.search(queries)
}

const getHosts = () => {
  const address = getBuildValue('SEARCH_URL')
  if (!address) return {}
  const [protocol = '', url = ''] = address.split('://')
  return { hosts: [{ protocol: protocol as 'http' | 'https', url, accept: 'readWrite' as const }] }
}

const keepsNothing = {
  get: async <Value>(_key: unknown, load: () => Promise<Value>) => load(),
  set: async <Value>(_key: unknown, value: Value) => value,
  delete: async () => undefined,
  clear: async () => undefined,
}
