import type { InstantWinPrize, InstantWinPrizesCount, PageMeta } from '@/engine/utils/records'

import { action, failure, request, signal } from '../shared/actions'

export interface PrizesRequest {
  challengeId: string
  clientId: string
}

export interface UserPrizesRequest {
  challengeId: string
  userId: string
}

export interface AllPrizesRequest extends PrizesRequest {
  limit?: number
  /** Prizes received so far. Without it the winners are read from the start. */
  skip?: number
}

export interface PrizesPage {
  data: InstantWinPrize[]
  meta?: PageMeta
  /** Whether this page replaces the winners in the store. */
  isFirstPage?: boolean
}

export const instantWinActions = {
  loadInstantWinPrizes: request<PrizesRequest>('QEL_LOAD_INSTANT_WIN_PRIZES_REQUEST'),
  loadInstantWinPrizesSuccess: request<{ data: InstantWinPrizesCount }>(
    'QEL_LOAD_INSTANT_WIN_PRIZES_SUCCESS',
  ),
  loadInstantWinPrizesError: failure('QEL_LOAD_INSTANT_WIN_PRIZES_ERROR'),
  loadInstantWinUserPrizes: request<UserPrizesRequest>('QEL_LOAD_INSTANT_WIN_USER_PRIZES_REQUEST'),
  loadInstantWinUserPrizesSuccess: action(
    'QEL_LOAD_INSTANT_WIN_USER_PRIZES_SUCCESS',
    (answer: { data: InstantWinPrize[] }) => ({ ...answer }),
  ),
  loadInstantWinUserPrizesError: failure('QEL_LOAD_INSTANT_WIN_USER_PRIZES_ERROR'),
  loadInstantWinAllPrizes: request<AllPrizesRequest>('QEL_LOAD_INSTANT_WIN_ALL_PRIZES_REQUEST'),
  loadInstantWinAllPrizesSuccess: action(
    'QEL_LOAD_INSTANT_WIN_ALL_PRIZES_SUCCESS',
    (page: PrizesPage) => ({ ...page }),
  ),
  loadInstantWinAllPrizesError: failure('QEL_LOAD_INSTANT_WIN_ALL_PRIZES_ERROR'),
  resetInstantWinData: signal('QEL_RESET_INSTANT_WIN'),
}
