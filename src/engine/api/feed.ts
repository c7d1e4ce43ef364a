import type { FeedItem, PagedList } from '@/engine/utils/records'

import { BaseApi, type FullResponse } from './request'
import { fillPath } from './route'

interface FeedRequest {
  userId: string
  clientId: string
  /** cursor of the page, from `meta.next` of the previous one */
  next?: string
  apiVersion?: number
}

export class FeedApi extends BaseApi {
  getFeedByUserId = async ({ userId, clientId, next, apiVersion }: FeedRequest) =>
    this.api.get<FullResponse<PagedList<FeedItem>>>(fillPath('/feed/users/{userId}', { userId }), {
      params: { clientId, next },
      headers: apiVersion ? { 'api-version': String(apiVersion) } : undefined,
      fullResponse: true,
      list: 'data',
    })
}
