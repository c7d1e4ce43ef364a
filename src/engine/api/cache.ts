import { BaseApi } from './request'

export class CacheApi extends BaseApi {
  cacheContent = this.endpoint<unknown, { url: string; provider: string }>()('POST /', {
    body: ['url', 'provider'],
  })
}
