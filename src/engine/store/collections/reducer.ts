import type { ArticleCollection } from '@/engine/utils/records'

import { appendOrReplace, EMPTY_LIST, type PagedListState } from '../shared/lists'
import { keyedCases, NOT_ASKED } from '../shared/operationReducers'
import { createReducer } from '../shared/reducers'
import { SharedActionTypes } from '../shared/sharedTypes'
import { operations } from './actions'

const initialState = {
  loadCollections: { ...NOT_ASKED, ...(EMPTY_LIST as PagedListState<ArticleCollection>) },
  loadCollection: { ...NOT_ASKED, data: null as ArticleCollection | null },
  createCollection: NOT_ASKED,
  editCollection: NOT_ASKED,
  deleteCollection: NOT_ASKED,
}

export type CollectionsState = typeof initialState

export const collectionsReducer = createReducer(
  initialState,
  on => {
    const casesOf = keyedCases(on, initialState)
    return [
      ...casesOf('loadCollections', operations.loadCollections, (page, held) =>
        appendOrReplace(held.data, page),
      ),
      ...casesOf('loadCollection', operations.loadCollection, ({ data }) => ({ data })),
      ...casesOf('createCollection', operations.createCollection),
      ...casesOf('editCollection', operations.editCollection),
      ...casesOf('deleteCollection', operations.deleteCollection),
    ]
  },
  { resetBy: [SharedActionTypes.SIGN_OUT] },
)
