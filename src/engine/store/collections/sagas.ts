import type { CollectionsApi } from '@/engine/api'

import { bodyOf, groupOf, watchOperation } from '../shared/operationWatchers'
import { collectionsActions as actions, operations } from './actions'

export const collectionsSagas = groupOf(
  watchOperation(operations.loadCollections, async (api: CollectionsApi, payload) => {
    const { clientId, groupId, search, language, skip = 0, limit = 20 } = payload
    const { onlineFilter = true, groupFilter = true } = payload
    const query = { clientId, groupId, search, language, skip, limit, onlineFilter, groupFilter }
    return actions.loadCollectionsSuccess(await bodyOf(api.getCollections(query)))
  }),
  watchOperation(operations.loadCollection, async (api: CollectionsApi, { collectionId }) =>
    actions.loadCollectionSuccess({ data: await bodyOf(api.getCollection({ collectionId })) }),
  ),
  watchOperation(operations.createCollection, async (api: CollectionsApi, { data }) => {
    await bodyOf(api.createCollection({ data }))
    return actions.createCollectionSuccess()
  }),
  watchOperation(operations.deleteCollection, async (api: CollectionsApi, { collectionId }) => {
    await bodyOf(api.deleteCollection({ collectionId }))
    return actions.deleteCollectionSuccess()
  }),
  watchOperation(operations.editCollection, async (api: CollectionsApi, { data, collectionId }) => {
    await bodyOf(api.editCollection({ data, collectionId }))
    return actions.editCollectionSuccess()
  }),
)
