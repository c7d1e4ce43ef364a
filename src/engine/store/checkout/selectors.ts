import type { CheckoutState } from './reducer'

interface State {
  checkout: CheckoutState
}

export const checkoutSelectors = {
  checkoutContextSelector: ({ checkout }: State) => checkout.context,
  checkoutDataSelector: ({ checkout }: State) => checkout.data,
  checkoutOrderSelector: ({ checkout }: State) => checkout.data.order,
  checkoutProductSelector: ({ checkout }: State) => checkout.data.product,
  checkoutShippingSelector: ({ checkout }: State) => checkout.data.shipping,
  checkoutCouponSelector: ({ checkout }: State) => checkout.data.coupon,
  checkoutErrorSelector: ({ checkout }: State) => checkout.error,
}
