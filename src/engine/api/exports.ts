import { BaseApi } from './request'

export class ExportsApi extends BaseApi {
  exportClient = this.endpoint()(
    'POST /run{?clientId,endAt,startAt,script,groupId,challengeId,withOnlyFinishers}',
  )
}
