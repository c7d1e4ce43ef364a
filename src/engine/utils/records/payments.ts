import type { Display } from './answers'
import type { ShippingAddress } from './users'

/** A question to the buyer, such as a size; the answer is kept by type and sub-type. */
export interface CustomerInformation {
  type: string
  subType: string
  label?: string
  options?: { label: string; value: string }[]
}

export interface ProductTexts {
  title?: string
  shortDescription?: string
  /** HTML */
  description?: string
  image?: { url?: string }
  customerInformation?: CustomerInformation[]
}

/** A paid registration. */
export interface Product {
  _id: string
  identifier?: string
  /** cents */
  price: number
  /** ISO code in any letter case. Offers that cost nothing may have none. */
  currency?: string | null
  /** The account that gets the money. */
  connectedAccount?: string
  display?: Display<ProductTexts>
}

/** The buyer's answers: {tshirt: {size: "M"}} */
export type OrderItems = Record<string, Record<string, string>>

export interface Order {
  _id?: string
  items?: OrderItems
  /** Client secret of the card payment; none when there is nothing to pay. */
  orderSecret?: string
  /** "SUCCEEDED" once paid */
  paymentStatus?: string
}

export interface OrderRequest {
  clientId: string
  productId: string
  userId: string
  shipping: ShippingAddress | Record<string, never>
  items?: OrderItems
  couponCodeId?: string
  taxIds?: Record<string, string>
  paymentMethodId?: string
}

export interface Coupon {
  identifier?: string
  code: string | null
  couponCodeId?: string
  /** cents, in place of the product's price */
  finalPrice?: number
  display?: Display<{ description?: string }>
}
