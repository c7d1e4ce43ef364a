import { fieldSelectors } from '../shared/selectors'
import type { CouponsState } from './reducer'

interface State {
  coupons: CouponsState
}

export const couponsSelectors = {
  ...fieldSelectors((state: State) => state.coupons, {
    couponsDataSelector: 'data',
    couponDataSelector: 'coupon',
    couponsMetadataSelector: 'metadata',
    couponsErrorSelector: 'error',
    isLoadingSelector: 'isLoading',
  }),
  ...fieldSelectors((state: State) => state.coupons.usersCoupon, {
    usersCouponDataSelector: 'data',
    usersCouponMetadataSelector: 'metadata',
  }),
}
