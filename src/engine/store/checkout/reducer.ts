import type { Coupon, Order, Product, ShippingAddress } from '@/engine/utils/records'

import { createReducer, update } from '../shared/reducers'
import { otherChallengeOpened, SharedActionTypes } from '../shared/sharedTypes'
import { checkoutActions as actions } from './actions'
import type { CheckoutStep } from './constants'

export interface HeldOrder extends Order {
  /** The card is charged, whether or not the server knows it yet. */
  isCharged?: boolean
}

export interface CheckoutState {
  /** The step on screen. */
  context: CheckoutStep | null
  data: {
    product: Partial<Product>
    order: HeldOrder
    shipping: ShippingAddress | null
    coupon: Coupon
  }
  /** Error of the last order, payment update or coupon check, if it failed. */
  error: unknown
}

export const initialState: CheckoutState = {
  context: null,
  data: { product: {}, order: {}, shipping: null, coupon: { code: null } },
  error: null,
}

const lay = (state: CheckoutState, fields: Partial<CheckoutState['data']>) =>
  update(state, { data: update(state.data, fields) })

/**
 * Whether the member has paid but the server does not know it yet. Without this order in the store,
 * the member could pay twice.
 */
const hasUnknownPayment = ({ data: { order } }: CheckoutState) =>
  order.isCharged && order.paymentStatus !== 'SUCCEEDED'

const changeProduct = (state: CheckoutState, product: Product) => {
  const { product: before } = state.data
  if (!before._id || before._id === product?._id) return lay(state, { product })
  if (hasUnknownPayment(state)) return state
  const { order: noOrder, coupon: noCoupon } = initialState.data
  return lay(state, { product, order: noOrder, coupon: noCoupon })
}

export const checkoutReducer = createReducer(
  initialState,
  on => [
    on(actions.loadCheckoutContext, (state, { context }) =>
      update(state, { context, error: null }),
    ),
    on(actions.updateCheckoutProduct, (state, { product }) => changeProduct(state, product)),
    on(actions.updateCheckoutShipping, (state, { shipping }) => lay(state, { shipping })),
    on(actions.updateCheckoutOrderItems, (state, { items }) =>
      lay(state, { order: { ...state.data.order, items } }),
    ),

    on(actions.createOrder, state => update(state, { error: null })),
    on(actions.createOrderSuccess, (state, { order }) => lay(state, { order })),
    on(actions.createOrderError, (state, { error }) => update(state, { error })),

    on(actions.updateOrder, (state, { orderId, paymentStatus }) => {
      const { order } = state.data
      const isCharged = paymentStatus === 'succeeded' && order._id === orderId
      return update(isCharged ? lay(state, { order: { ...order, isCharged } }) : state, {
        error: null,
      })
    }),
    on(actions.updateOrderSuccess, (state, { order }) =>
      lay(state, { order: { ...state.data.order, ...order } }),
    ),
    on(actions.updateOrderError, (state, { error }) => update(state, { error })),

    on(actions.checkCoupon, state => update(state, { error: null })),
    on(actions.checkCouponSuccess, (state, { coupon }) => lay(state, { coupon })),
    on(actions.checkCouponError, (state, { error }) => update(state, { error })),

    on(actions.resetCheckout, state => (hasUnknownPayment(state) ? state : initialState)),
  ],
  { resetBy: [otherChallengeOpened, SharedActionTypes.SIGN_OUT] },
)
