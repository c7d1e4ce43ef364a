import type { PagedList } from '@/engine/utils/records'

import { request, signal } from '../shared/actions'
import { creatorsOf, operation } from '../shared/operations'

export const operations = {
  loadSegments: operation(
    'QEL_LOAD_SEGMENTS',
    request<{ clientId: string; limit?: number; skip?: number }>,
    request<PagedList<object>>,
  ),
  /** The payload is the request body, so the caller adds the client's id to it. */
  createSegment: operation('QEL_CREATE_SEGMENT', request<object>, signal),
  deleteSegment: operation(
    'QEL_DELETE_SEGMENT',
    request<{ segmentId: string; clientId: string }>,
    signal,
  ),
}

export const segmentsActions = {
  ...creatorsOf(operations),
  isLoading: request<boolean>('QEL_IS_SEGMENT_LOADING'),
  resetSegments: signal('QEL_RESET_SEGMENTS'),
  resetSegmentsError: signal('QEL_RESET_SEGMENT_ERROR'),
  resetHasBeenCreated: signal('QEL_RESET_SEGMENT_HAS_BEEN_CREATED'),
}
