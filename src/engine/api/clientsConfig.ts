import { BaseApi } from './request'

export class ClientsConfigApi extends BaseApi {
  editClient = this.endpoint<unknown, { data: object }>()('PUT /clients/{clientId}', {
    body: 'data',
  })
}
