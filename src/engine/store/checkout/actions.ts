import type {
  Coupon,
  Order,
  OrderItems,
  OrderRequest,
  Product,
  ShippingAddress,
} from '@/engine/utils/records'

import { action, failure, request, signal } from '../shared/actions'
import type { CheckoutStep } from './constants'

export interface OrderUpdate {
  orderId: string
  /** "succeeded" once the card is charged; the server responds with "SUCCEEDED". */
  paymentStatus: string
}

export interface CouponCheck {
  code: string
  productId: string
  clientId: string
}

export const checkoutActions = {
  loadCheckoutContext: action('LOAD_CHECKOUT_CONTEXT', (context: CheckoutStep) => ({ context })),
  updateCheckoutProduct: action('UPDATE_CHECKOUT_PRODUCT', (product: Product) => ({ product })),
  updateCheckoutShipping: action(
    'UPDATE_CHECKOUT_SHIPPING',
    (shipping: ShippingAddress | null) => ({
      shipping,
    }),
  ),
  updateCheckoutOrderItems: action('UPDATE_CHECKOUT_ORDER_ITEMS', (items: OrderItems) => ({
    items,
  })),
  createOrder: request<OrderRequest>('CREATE_ORDER'),
  createOrderSuccess: action('CREATE_ORDER_SUCCESS', (order: Order) => ({ order })),
  createOrderError: failure('CREATE_ORDER_ERROR'),
  updateOrder: request<OrderUpdate>('UPDATE_ORDER'),
  updateOrderSuccess: action('UPDATE_ORDER_SUCCESS', (order: Order) => ({ order })),
  updateOrderError: failure('UPDATE_ORDER_ERROR'),
  checkCoupon: request<CouponCheck>('CHECK_COUPON'),
  checkCouponSuccess: action('CHECK_COUPON_SUCCESS', (coupon: Coupon) => ({ coupon })),
  checkCouponError: failure('CHECK_COUPON_ERROR'),
  dropCouponCheck: signal('DROP_COUPON_CHECK'),
  resetCheckout: signal('RESET_CHECKOUT'),
}
