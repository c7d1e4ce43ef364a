import type { PageMeta } from '@/engine/utils/records'

import { append } from '../shared/lists'
import { createReducer, update } from '../shared/reducers'
import { SharedActionTypes } from '../shared/sharedTypes'
import { segmentsActions as actions } from './actions'

export interface SegmentsState {
  /** All pages since the last reset. Neither a creation nor a deletion changes them. */
  data: object[]
  meta: PageMeta | null
  error: unknown
  /** Shared by the list and the deletion. */
  isLoading: boolean
  hasBeenCreated: boolean
  hasBeenDeleted: boolean
}

export const segmentsReducer = createReducer<SegmentsState>(
  {
    data: [],
    meta: null,
    error: null,
    isLoading: false,
    hasBeenCreated: false,
    hasBeenDeleted: false,
  },
  on => [
    on(actions.loadSegmentsSuccess, (state, { data, meta }) =>
      update(state, { data: append(state.data, data), meta }),
    ),
    on(actions.loadSegmentsError, (state, { error }) => update(state, { error })),
    on(actions.isLoading, (state, isLoading) => update(state, { isLoading })),
    on(actions.createSegmentSuccess, state => update(state, { error: null, hasBeenCreated: true })),
    on(actions.createSegmentError, (state, { error }) => update(state, { error })),
    on(actions.deleteSegment, state => update(state, { isLoading: true, error: null })),
    on(actions.deleteSegmentSuccess, state =>
      update(state, { isLoading: false, error: null, hasBeenDeleted: true }),
    ),
    on(actions.deleteSegmentError, (state, { error }) =>
      update(state, { isLoading: false, error }),
    ),
    on(actions.resetSegmentsError, state => update(state, { error: null })),
    on(actions.resetHasBeenCreated, state => update(state, { hasBeenCreated: false })),
  ],
  { resetBy: [actions.resetSegments, SharedActionTypes.SIGN_OUT] },
)
