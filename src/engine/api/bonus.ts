import { BaseApi } from './request'

type Sent = { payload: object }

export class BonusApi extends BaseApi {
  createBonus = this.endpoint<unknown, Sent>()('POST /bonus/config{?clientId}', { body: 'payload' })
  getBonus = this.endpoint()('GET /bonus/config/{resourceType}/{resourceId}{?clientId}')
  updateBonus = this.endpoint<unknown, Sent>()('PUT /bonus/config/{bonusConfigId}{?clientId}', {
    body: ['update=payload'],
  })
  deleteBonus = this.endpoint()('DELETE /bonus/config/{bonusConfigId}{?clientId}')
}
