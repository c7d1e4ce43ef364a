import { useSelector } from 'react-redux'
import { checkoutSelectors } from '@/engine/store'
import type { Product } from '@/engine/utils/records'
import { getConnectedUser, getStoreClientId } from '@/state'
import type { Purchase } from '@/state/payment'
import { usePriceToPay } from './steps'

/**
 * Returns a function that makes a `Purchase` of the checkout's data. Only for steps that have a
 * product.
 */
export const usePurchase = () => {
  const clientId = useSelector(getStoreClientId) ?? ''
  const { _id: userId = '' } = useSelector(getConnectedUser)
  const { coupon, order, shipping, ...held } = useSelector(checkoutSelectors.checkoutDataSelector)
  const product = held.product as Product
  const priceToPay = usePriceToPay() as number
  return (taxIds?: Record<string, string>): Purchase => ({
    product,
    priceToPay,
    order: {
      clientId,
      productId: product._id,
      userId,
      shipping: shipping ? { ...shipping } : {},
      ...(order.items && { items: order.items }),
      ...(coupon.couponCodeId && { couponCodeId: coupon.couponCodeId }),
      ...(taxIds && { taxIds }),
    },
  })
}
