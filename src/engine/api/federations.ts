import { BaseApi, type FullResponse } from './request'

export interface FederationAnswer {
  /** "KO" means refused. */
  status?: 'OK' | 'KO'
  userGroup?: { groupCode?: string }
}

export class FederationsApi extends BaseApi {
  /** The join code of the group that a card or licence gives access to. */
  getGroupCode = this.endpoint<FullResponse<FederationAnswer>>()(
    'GET /{platformName}/usergroup{?cardNumber,firstName,lastName,licence}',
    { fullResponse: true },
  )
}
