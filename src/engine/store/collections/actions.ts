import type { ArticleCollection, PagedList } from '@/engine/utils/records'

import { request, signal } from '../shared/actions'
import { creatorsOf, operation, resetsOf, under } from '../shared/operations'

interface CollectionsRequest {
  clientId?: string
  groupId?: string
  search?: string
  language?: string
  skip?: number
  limit?: number
  onlineFilter?: boolean
  groupFilter?: boolean
}

type Sent = { data: Partial<ArticleCollection> }

export const operations = {
  loadCollections: operation(
    'QEL_LOAD_COLLECTIONS',
    request<CollectionsRequest>,
    request<Partial<PagedList<ArticleCollection>>>,
  ),
  loadCollection: operation(
    'QEL_LOAD_COLLECTION',
    under('collectionId')<string>,
    request<{ data: ArticleCollection }>,
  ),
  createCollection: operation('QEL_CREATE_COLLECTION', request<Sent>, signal),
  deleteCollection: operation('QEL_DELETE_COLLECTION', under('collectionId')<string>, signal),
  editCollection: operation(
    'QEL_EDIT_COLLECTION',
    request<Sent & { collectionId: string }>,
    signal,
  ),
}

export const collectionsActions = { ...creatorsOf(operations), ...resetsOf(operations) }
