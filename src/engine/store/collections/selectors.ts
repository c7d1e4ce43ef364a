import { fieldSelectors } from '../shared/selectors'
import type { CollectionsState } from './reducer'

interface State {
  collections: CollectionsState
}

export const collectionsSelectors = {
  ...fieldSelectors((state: State) => state.collections.loadCollections, {
    loadCollectionsSuccessSelector: 'success',
    loadCollectionsDataSelector: 'data',
    loadCollectionsMetaSelector: 'meta',
    loadCollectionsIsLoadingSelector: 'isLoading',
    loadCollectionsErrorSelector: 'error',
  }),
  ...fieldSelectors((state: State) => state.collections.loadCollection, {
    loadCollectionDataSelector: 'data',
    loadCollectionIsLoadingSelector: 'isLoading',
    loadCollectionErrorSelector: 'error',
  }),
  ...fieldSelectors((state: State) => state.collections.createCollection, {
    createdCollectionSuccessSelector: 'success',
    createCollectionIsLoadingSelector: 'isLoading',
    createCollectionErrorSelector: 'error',
  }),
  ...fieldSelectors((state: State) => state.collections.editCollection, {
    editedCollectionSuccessSelector: 'success',
    editCollectionIsLoadingSelector: 'isLoading',
    editCollectionErrorSelector: 'error',
  }),
  ...fieldSelectors((state: State) => state.collections.deleteCollection, {
    deleteCollectionSuccessSelector: 'success',
    deleteCollectionIsLoadingSelector: 'isLoading',
    deleteCollectionErrorSelector: 'error',
  }),
}
