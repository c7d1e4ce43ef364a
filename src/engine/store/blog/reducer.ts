import type { Article } from '@/engine/utils/records'

import { append, EMPTY_LIST, type PagedListState } from '../shared/lists'
import { keyedCases, NOT_ASKED } from '../shared/operationReducers'
import { createReducer } from '../shared/reducers'
import { SharedActionTypes } from '../shared/sharedTypes'
import { operations } from './actions'

const initialState = { loadPosts: { ...NOT_ASKED, ...(EMPTY_LIST as PagedListState<Article>) } }

export type BlogState = typeof initialState

/** Appends every page: reset the list before loading posts of other tags or categories. */
export const blogReducer = createReducer(
  initialState,
  on =>
    keyedCases(on, initialState)(
      'loadPosts',
      operations.loadPosts,
      ({ data, meta = {} }, held) => ({ data: append(held.data, data), meta }),
    ),
  { resetBy: [SharedActionTypes.SIGN_OUT] },
)
