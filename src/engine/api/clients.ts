import type { Client } from '@/engine/utils/records'

import { BaseApi } from './request'

export class ClientsApi extends BaseApi {
  getClient = this.endpoint<Client>()('GET /v3/clients/{id}')
}
