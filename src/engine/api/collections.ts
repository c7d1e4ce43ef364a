import type { ArticleCollection } from '@/engine/utils/records'

import { BaseApi } from './request'

type Sent = { data: object }

export class CollectionsApi extends BaseApi {
  getCollections = this.endpoint<{ data: ArticleCollection[] }>()(
    'GET /collections{?clientId,groupId,search,language,skip,limit,onlineFilter,groupFilter}',
    { list: 'data', defaults: { onlineFilter: true, groupFilter: true } },
  )
  getCollection = this.endpoint<ArticleCollection>()('GET /collections/{collectionId}')
  createCollection = this.endpoint<unknown, Sent>()('POST /collections', { body: 'data' })
  editCollection = this.endpoint<unknown, Sent>()('PUT /collections/{collectionId}', {
    body: 'data',
  })
  deleteCollection = this.endpoint()('DELETE /collections/{collectionId}')
}
