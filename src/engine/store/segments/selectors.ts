import { fieldSelectors } from '../shared/selectors'
import type { SegmentsState } from './reducer'

interface State {
  segments?: SegmentsState
}

export const segmentsSelectors = fieldSelectors((state: State) => state.segments, {
  segmentsDataSelector: 'data',
  segmentsMetadataSelector: 'meta',
  segmentsErrorSelector: 'error',
  segmentsIsLoadingSelector: 'isLoading',
  segmentHasBeenDeletedSelector: 'hasBeenDeleted',
  segmentHasBeenCreatedSelector: 'hasBeenCreated',
})
