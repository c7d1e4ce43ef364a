import type { FastifyInstance } from 'fastify'

import type { Coupon, Order, OrderRequest, Product } from '@/engine/utils/records'

import type { StoredCoupon } from './data/coupons'
import { found, refuse, requireMember, requireSelf } from './requests'
import { newId, type StoredOrder, type World } from './world'

/**
 * Sells registrations. A member with a paid order for a challenge's product may enter the
 * challenge.
 */
export const registerPayments = (app: FastifyInstance, world: World) => {
  app.post<{ Body: OrderRequest }>('/payments/order', request => {
    const { userId, productId, items, couponCodeId } = request.body
    const member = requireSelf(world, request, userId)
    const product = found(world.products.get(productId), 'product')
    const coupon = [...world.coupons.values()].find(({ _id }) => _id === couponCodeId)
    if (couponCodeId && !coupon) refuse(400, 'There is no such coupon')

    const _id = newId(world, '7')
    const amount = priceOf(product, coupon)
    const isFree = amount === 0
    const order: StoredOrder = {
      _id,
      user: member._id,
      product: product._id,
      amount,
      items,
      paymentStatus: isFree ? 'SUCCEEDED' : 'PENDING',
      ...(!isFree && { orderSecret: `pi_${_id}_secret_local` }),
    }
    world.orders.set(_id, order)
    return orderRecord(order)
  })

  app.put<{ Params: { id: string }; Body: { paymentStatus?: string } }>(
    '/payments/order/:id',
    request => {
      const member = requireMember(world, request)
      const order = found(world.orders.get(request.params.id), 'order')
      if (order.user !== member._id) refuse(403, 'This is the order of another member')
      order.paymentStatus = request.body.paymentStatus === 'succeeded' ? 'SUCCEEDED' : 'PENDING'
      return orderRecord(order)
    },
  )

  app.get<{ Params: { code: string; product: string } }>(
    '/payments/coupon/:code/product/:product',
    (request): Coupon => {
      requireMember(world, request)
      const coupon = found(world.coupons.get(request.params.code), 'coupon')
      const product = found(world.products.get(request.params.product), 'product')
      const [en, fr] = coupon.description
      return {
        identifier: coupon.code.toLowerCase(),
        code: coupon.code,
        couponCodeId: coupon._id,
        finalPrice: priceOf(product, coupon),
        display: { description: en, en: { description: en }, fr: { description: fr } },
      }
    },
  )
}

const priceOf = ({ price }: Product, coupon: StoredCoupon | undefined) =>
  Math.round(price * (coupon?.priceShare ?? 1))

const orderRecord = ({ _id, items, orderSecret, paymentStatus }: StoredOrder): Order => ({
  _id,
  items,
  orderSecret,
  paymentStatus,
})
