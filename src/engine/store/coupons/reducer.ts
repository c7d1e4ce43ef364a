import type { Coupon, PageMeta, User } from '@/engine/utils/records'

import { append } from '../shared/lists'
import { createReducer, update } from '../shared/reducers'
import { SharedActionTypes } from '../shared/sharedTypes'
import { couponsActions as actions, operations } from './actions'

export interface CouponsState {
  /** One page of coupons: each load replaces it. */
  data: Coupon[]
  metadata: PageMeta | null
  /** The users of a coupon, from all pages since the last reset. */
  usersCoupon: { data: User[]; metadata: PageMeta | null }
  /** The coupon that was last read, created or updated. */
  coupon: Coupon | null
  /** Error of any request. Only a reset clears it. */
  error: unknown
  /** Shared by the two lists. */
  isLoading: boolean
}

export const couponsReducer = createReducer<CouponsState>(
  {
    data: [],
    metadata: null,
    usersCoupon: { data: [], metadata: null },
    coupon: null,
    error: null,
    isLoading: false,
  },
  on => [
    on(actions.loadCouponsSuccess, (state, { data, metadata }) =>
      update(state, { data, metadata }),
    ),
    on(actions.loadUsersCouponSuccess, (state, { data, metadata }) =>
      update(state, { usersCoupon: { data: append(state.usersCoupon.data, data), metadata } }),
    ),
    ...[actions.loadCouponSuccess, actions.createCouponSuccess, actions.updateCouponSuccess].map(
      success => on(success, (state, { data }) => update(state, { coupon: data })),
    ),
    ...Object.values(operations).map(({ failure }) =>
      on(failure, (state, { error }) => update(state, { error })),
    ),
    on(actions.isLoading, (state, isLoading) => update(state, { isLoading })),
  ],
  { resetBy: [actions.resetCoupons, SharedActionTypes.SIGN_OUT] },
)
