import type {
  Coupon,
  Order,
  OrderItems,
  OrderRequest,
  Product,
  ShippingAddress,
} from '@/engine/utils/records'

import { action, request, signal } from '../shared/actions'
import type { CheckoutStep } from './constants'

export interface OrderUpdate {
  orderId: string
  /** "succeeded" once the card is charged; the server answers in capitals. */
  paymentStatus: string
}

export interface CouponCheck {
  code: string
  productId: string
  clientId: string
}

const failed = (error: unknown) => ({ error })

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
  createOrderError: action('CREATE_ORDER_ERROR', failed),
  updateOrder: request<OrderUpdate>('UPDATE_ORDER'),
  updateOrderSuccess: action('UPDATE_ORDER_SUCCESS', (order: Order) => ({ order })),
  updateOrderError: action('UPDATE_ORDER_ERROR', failed),
  checkCoupon: request<CouponCheck>('CHECK_COUPON'),
  checkCouponSuccess: action('CHECK_COUPON_SUCCESS', (coupon: Coupon) => ({ coupon })),
  checkCouponError: action('CHECK_COUPON_ERROR', failed),
  resetCheckout: signal('RESET_CHECKOUT'),
}
