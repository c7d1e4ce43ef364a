import { idOf, type Text } from './sample'

export interface StoredCoupon {
  _id: string
  code: string
  /** How much of the price is left to pay: 0 makes it free. */
  priceShare: number
  description: Text
}

/** Coupons by code. */
export const createCoupons = () => {
  const coupons: StoredCoupon[] = [
    {
      _id: idOf('8', 1),
      code: 'HALF',
      priceShare: 0.5,
      description: ['Half of the price off', 'La moitié du prix offerte'],
    },
    {
      _id: idOf('8', 2),
      code: 'FREE',
      priceShare: 0,
      description: ['Your place is a present', 'Votre place est offerte'],
    },
  ]
  return new Map(coupons.map(coupon => [coupon.code, coupon]))
}
