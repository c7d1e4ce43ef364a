import { call, put, race, take } from 'redux-saga/effects'

import type { PaymentsApi } from '@/engine/api'
import type { OrderRequest } from '@/engine/utils/records'

import type { ActionWith } from '../shared/actions'
import { getType } from '../shared/requestState'
import { answerOf, held, watchLatest, type Steps } from '../shared/watchers'
import { checkoutActions as actions, type CouponCheck, type OrderUpdate } from './actions'
import { checkoutSelectors } from './selectors'

export function* createOrder(
  paymentsApi: PaymentsApi,
  { payload }: ActionWith<OrderRequest>,
): Steps {
  yield* whileProductStays(function* () {
    const order = yield* answerOf(paymentsApi.createOrder({ payload }))
    yield put(actions.createOrderSuccess(order))
  })
}

export function* updateOrder(
  paymentsApi: PaymentsApi,
  { payload }: ActionWith<OrderUpdate>,
): Steps {
  yield* whileProductStays(function* () {
    const { orderId, paymentStatus } = payload
    const order = yield* answerOf(paymentsApi.updateOrder({ orderId, payload: { paymentStatus } }))
    yield put(actions.updateOrderSuccess(order))
  })
}

export function* checkCoupon(
  paymentsApi: PaymentsApi,
  { payload }: ActionWith<CouponCheck>,
): Steps {
  yield* whileProductStays(function* () {
    const coupon = yield* answerOf(paymentsApi.checkCoupon({ ...payload }))
    yield put(actions.checkCouponSuccess(coupon))
  })
}

export const watchCheckoutCreateOrder = watchLatest(actions.createOrder, createOrder, {
  onFailure: actions.createOrderError,
  isOfChallenge: true,
})
export const watchCheckoutUpdateOrder = watchLatest(actions.updateOrder, updateOrder, {
  onFailure: actions.updateOrderError,
  isOfChallenge: true,
})
export const watchCheckoutCheckCoupon = watchLatest(actions.checkCoupon, checkCoupon, {
  onFailure: actions.checkCouponError,
  isOfChallenge: true,
})

export const checkoutSagas = (paymentsApi: PaymentsApi) => [
  watchCheckoutCreateOrder(paymentsApi),
  watchCheckoutUpdateOrder(paymentsApi),
  watchCheckoutCheckCoupon(paymentsApi),
]

/** Orders and coupons are for one product: the answer is dropped when the member takes another. */
function* whileProductStays(work: () => Steps): Steps {
  yield race([call(work), call(productChanges)])
}

function* productChanges(): Steps {
  let { _id: before } = yield* held(checkoutSelectors.checkoutProductSelector)
  while (true) {
    yield take(getType(actions.updateCheckoutProduct))
    const { _id: now } = yield* held(checkoutSelectors.checkoutProductSelector)
    if (before && before !== now) return
    before = now
  }
}
