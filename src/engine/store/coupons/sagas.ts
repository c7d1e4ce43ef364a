import type { PaymentsApi } from '@/engine/api'

import { bodyOf, groupOf, watchOperation } from '../shared/operationWatchers'
import { couponsActions as actions, operations } from './actions'

export const couponsSagas = groupOf(
  watchOperation(operations.loadCoupon, async (api: PaymentsApi, { couponId, clientId }) =>
    actions.loadCouponSuccess(await bodyOf(api.getCoupon({ couponId, clientId }))),
  ),
  watchOperation(
    operations.loadCoupons,
    async (api: PaymentsApi, { clientId, limit, skip, identifier, sort, isAvailable }) => {
      const { data, meta } = await bodyOf(
        api.getCoupons({ clientId, limit, skip, identifier, sort, isAvailable }),
      )
      return actions.loadCouponsSuccess(data, meta)
    },
    { setLoading: actions.isLoading },
  ),
  watchOperation(
    operations.loadUsersCoupon,
    async (api: PaymentsApi, { clientId, couponId, limit, next }) => {
      const { data, meta } = await bodyOf(api.getCouponUsers({ clientId, couponId, limit, next }))
      return actions.loadUsersCouponSuccess(data, meta)
    },
    { setLoading: actions.isLoading },
  ),
  watchOperation(operations.createCoupon, async (api: PaymentsApi, payload) =>
    actions.createCouponSuccess(await bodyOf(api.createCoupon({ payload }))),
  ),
  watchOperation(operations.updateCoupon, async (api: PaymentsApi, { _id, ...payload }) =>
    actions.updateCouponSuccess(await bodyOf(api.updateCoupon({ couponId: _id, payload }))),
  ),
)
