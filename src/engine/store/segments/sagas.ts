import type { SegmentsApi } from '@/engine/api'

import { bodyOf, groupOf, watchOperation } from '../shared/operationWatchers'
import { operations, segmentsActions as actions } from './actions'

export const segmentsSagas = groupOf(
  watchOperation(
    operations.loadSegments,
    async (api: SegmentsApi, { clientId, limit, skip }) => {
      const { data, meta } = await bodyOf(api.getSegments({ clientId, limit, skip }))
      return actions.loadSegmentsSuccess({ data, meta })
    },
    { setLoading: actions.isLoading },
  ),
  watchOperation(operations.createSegment, async (api: SegmentsApi, payload) => {
    await bodyOf(api.createSegment({ payload }))
    return actions.createSegmentSuccess()
  }),
  watchOperation(operations.deleteSegment, async (api: SegmentsApi, { segmentId, clientId }) => {
    await bodyOf(api.deleteSegment({ segmentId, clientId }))
    return actions.deleteSegmentSuccess()
  }),
)
