import type { Coupon, Order, OrderRequest, PagedList, Product, User } from '@/engine/utils/records'

import { BaseApi } from './request'

type Sent<Payload = object> = { payload: Payload }

export class PaymentsApi extends BaseApi {
  getAccounts = this.endpoint()('GET /accounts')
  createOrder = this.endpoint<Order, Sent<OrderRequest>>()('POST /order', { body: 'payload' })
  updateOrder = this.endpoint<Order, Sent<Pick<Order, 'paymentStatus'>>>()('PUT /order/{orderId}', {
    body: 'payload',
  })
  createProduct = this.endpoint<Product, Sent>()('POST /product', { body: 'payload' })
  updateProduct = this.endpoint<Product, Sent>()('PUT /product/{productId}', { body: 'payload' })
  deleteProduct = this.endpoint()('DELETE /product/{productId}')
  createCoupon = this.endpoint<Coupon, Sent>()('POST /coupon', { body: 'payload' })
  updateCoupon = this.endpoint<Coupon, Sent>()('PUT /coupon/{couponId}', { body: 'payload' })
  getCouponUsers = this.endpoint<PagedList<User>>()(
    'GET /coupon/{couponId}/users{?clientId,limit,next}',
    { list: 'data' },
  )
  getCoupons = this.endpoint<PagedList<Coupon>>()(
    'GET /coupons{?clientId,limit,skip,identifier,sort,isAvailable}',
    { list: 'data' },
  )
  getCoupon = this.endpoint<Coupon>()('GET /coupon/{couponId}{?clientId}')
  checkCoupon = this.endpoint<Coupon>()('GET /coupon/{code}/product/{productId}{?clientId}')
}
