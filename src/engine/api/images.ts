import { BaseApi } from './request'

export class ImagesApi extends BaseApi {
  postImage = this.endpoint<unknown, { payload: FormData }>()('POST /v3/images?client={clientId}', {
    body: 'payload',
  })
}
