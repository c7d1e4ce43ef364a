import type { PagedList } from '@/engine/utils/records'

import { BaseApi } from './request'

export class SegmentsApi extends BaseApi {
  getSegments = this.endpoint<PagedList<object>>()('GET /segments{?clientId,limit,skip}', {
    list: 'data',
  })
  createSegment = this.endpoint<unknown, { payload: object }>()('POST /segments{?clientId}', {
    body: 'payload',
  })
  deleteSegment = this.endpoint()('DELETE /segments/{segmentId}{?clientId}')
}
