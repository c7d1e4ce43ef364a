import type { Product } from '@/engine/utils/records'

import { clientId, engine, idOf, openStore, services, userId } from '../shared/testStore'

const challengeId = idOf('d', 10)

const openCheckout = async () => {
  const store = openStore()
  const { checkoutActions, productsActions } = engine
  store.dispatch(productsActions.loadProducts(challengeId))
  const [product, other] = (await store.eventually(state => state.products.data)) as [
    Product,
    Product,
  ]
  store.dispatch(checkoutActions.updateCheckoutProduct(product))
  store.dispatch(checkoutActions.updateCheckoutOrderItems({ tshirt: { size: 'M' } }))
  const { items } = store.getState().checkout.data.order
  const body = { clientId, userId, productId: product._id, shipping: {}, items }
  return { ...store, checkoutActions, product, other, body }
}

test('a charged order is not forgotten until the server knows that it is paid', async () => {
  const { dispatch, eventually, getState, checkoutActions, other, body } = await openCheckout()
  dispatch(checkoutActions.createOrder(body))
  const order = await eventually(
    state => state.checkout.data.order._id && state.checkout.data.order,
  )
  expect(order).toMatchObject({ paymentStatus: 'PENDING', items: { tshirt: { size: 'M' } } })

  const pay = () =>
    dispatch(checkoutActions.updateOrder({ orderId: order._id!, paymentStatus: 'succeeded' }))
  await services.arm('/payments/order', { lost: true })
  pay()
  await eventually(state => state.checkout.error)
  expect(getState().checkout.data.order).toEqual({ ...order, isCharged: true })
  const charged = getState().checkout
  dispatch(checkoutActions.updateCheckoutProduct(other))
  dispatch(checkoutActions.resetCheckout())
  expect(getState().checkout).toBe(charged)

  pay()
  expect(getState().checkout.error).toBeNull()
  await eventually(state => state.checkout.data.order.paymentStatus === 'SUCCEEDED')
  expect(getState().checkout.data.order.orderSecret).toBe(order.orderSecret)
  dispatch(checkoutActions.updateCheckoutProduct(other))
  expect(getState().checkout.data).toMatchObject({ product: other, order: {} })
  dispatch(checkoutActions.resetCheckout())
  expect(getState().checkout.data.product).toEqual({})
})

test('another product drops the coupon and the order, also those under way', async () => {
  const { dispatch, eventually, getState, checkoutActions, product, other, body } =
    await openCheckout()
  const check = () =>
    dispatch(checkoutActions.checkCoupon({ clientId, code: 'HALF', productId: product._id }))
  check()
  const coupon = await eventually(state => state.checkout.data.coupon.display)
  dispatch(checkoutActions.updateCheckoutProduct({ ...product }))
  expect(getState().checkout.data.coupon.display).toBe(coupon)

  await services.arm('/payments', { delay: 200, times: 2 })
  check()
  dispatch(checkoutActions.createOrder(body))
  dispatch(checkoutActions.updateCheckoutProduct(other))
  dispatch(checkoutActions.updateCheckoutProduct(product))
  await new Promise(resolve => setTimeout(resolve, 400))
  expect(getState().checkout.data).toEqual({
    product,
    order: {},
    coupon: { code: null },
    shipping: null,
  })
})
