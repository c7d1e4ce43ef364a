import type { Action } from 'redux'
import { call, put, race, take } from 'redux-saga/effects'

import type { PaymentsApi, RequestHandle } from '@/engine/api'
import type { Coupon, Order, OrderRequest } from '@/engine/utils/records'

import { bodyOf } from '../shared/operationWatchers'
import { getType } from '../shared/requestState'
import { answerOf, held, watchLatest, type Steps } from '../shared/watchers'
import { checkoutActions as actions, type CouponCheck, type OrderUpdate } from './actions'
import type { Followed } from './answerTo'
import { checkoutSelectors } from './selectors'

export function* createOrder(
  paymentsApi: PaymentsApi,
  { onEnd, payload }: Followed<OrderRequest, Order>,
): Steps {
  const sent = paymentsApi.createOrder({ payload })
  yield* exchange(sent, actions.createOrderSuccess, evenIfDropped(sent, onEnd))
}

export function* updateOrder(
  paymentsApi: PaymentsApi,
  { onEnd, payload: { orderId, paymentStatus } }: Followed<OrderUpdate, Order>,
): Steps {
  const sent = paymentsApi.updateOrder({ orderId, payload: { paymentStatus } })
  yield* exchange(sent, actions.updateOrderSuccess, evenIfDropped(sent, onEnd))
}

export function* checkCoupon(
  paymentsApi: PaymentsApi,
  { onEnd, payload }: Followed<CouponCheck, Coupon>,
): Steps {
  const sent = paymentsApi.checkCoupon({ ...payload })
  yield race([
    call(() => exchange(sent, actions.checkCouponSuccess, onEnd)),
    take(getType(actions.dropCouponCheck)),
  ])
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

/**
 * Also passes on the response that the store has dropped, since the member may have opened another
 * challenge: the server has the order all the same.
 */
const evenIfDropped =
  <Answer>(sent: Promise<RequestHandle<Answer>>, onEnd?: (answer: Answer | undefined) => void) =>
  (answer: Answer | undefined) => {
    if (answer) onEnd?.(answer)
    else
      bodyOf(sent).then(
        late => onEnd?.(late ?? undefined),
        () => onEnd?.(undefined),
      )
  }

/** Always calls `onEnd`: with the response, or with undefined after a failure or cancellation. */
function* exchange<Answer>(
  sent: Promise<RequestHandle<Answer>>,
  success: (answer: Answer) => Action,
  onEnd?: (answer: Answer | undefined) => void,
): Steps {
  let answer: Answer | undefined
  try {
    yield* whileProductStays(function* () {
      answer = yield* answerOf(sent)
      if (answer === null) throw new Error('The payments service has answered with nothing')
      yield put(success(answer))
    })
  } finally {
    onEnd?.(answer ?? undefined)
  }
}

/** Drops the response if the member chooses another product: orders and coupons belong to one. */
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
