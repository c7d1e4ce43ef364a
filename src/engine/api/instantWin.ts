import type {
  InstantWinDraw,
  InstantWinPrize,
  InstantWinPrizesCount,
  PagedList,
} from '@/engine/utils/records'

import { BaseApi } from './request'

type Sent = { payload: object }

export class InstantWinApi extends BaseApi {
  getPrizesCount = this.endpoint<{ data: InstantWinPrizesCount }>()(
    'GET challenges/{challengeId}/instant-win',
  )
  getAllPrizes = this.endpoint<PagedList<InstantWinPrize>>()(
    'GET challenges/{challengeId}/prizes{?clientId,limit,skip}',
    { list: 'data' },
  )
  getUserPrizes = this.endpoint<{ data: InstantWinDraw[] }>()(
    'GET /challenges/{challengeId}/users/{userId}/instant-win{?startAt,endDate}',
    { list: 'data' },
  )
  createInstantWin = this.endpoint<unknown, Sent>()(
    'POST challenges/instant-win?clientId={clientId}',
    { body: 'payload' },
  )
  updateInstantWin = this.endpoint<unknown, Sent>()(
    'PUT /challenges/{challengeId}/prizes?clientId={clientId}',
    { body: 'payload' },
  )
}
