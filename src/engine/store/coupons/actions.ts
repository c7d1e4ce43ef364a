import type { Coupon, PageMeta, User } from '@/engine/utils/records'

import { action, request, signal } from '../shared/actions'
import { creatorsOf, operation, picking, under } from '../shared/operations'

interface CouponRequest {
  couponId: string
  clientId: string
}

interface CouponsRequest {
  clientId: string
  limit?: number
  skip?: number
  identifier?: string
  sort?: string
  isAvailable?: boolean
}

const page = <Item>(type: string) =>
  action(type, (data: Item[], metadata: PageMeta) => ({ data, metadata }))

export const operations = {
  loadCoupon: operation(
    'LOAD_COUPON',
    picking<CouponRequest>('couponId', 'clientId'),
    under('data')<Coupon>,
  ),
  loadCoupons: operation('LOAD_COUPONS', request<CouponsRequest>, page<Coupon>),
  loadUsersCoupon: operation(
    'LOAD_USERS_COUPON',
    request<CouponRequest & { limit?: number; next?: string }>,
    page<User>,
  ),
  createCoupon: operation('CREATE_COUPON', request<Partial<Coupon>>, under('data')<Coupon>),
  updateCoupon: operation(
    'UPDATE_COUPON',
    request<Partial<Coupon> & { _id: string }>,
    under('data')<Coupon>,
  ),
}

export const couponsActions = {
  ...creatorsOf(operations),
  isLoading: request<boolean>('IS_COUPON_LOADING'),
  resetCoupons: signal('RESET_COUPONS'),
}
