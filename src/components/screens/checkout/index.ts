/** What a challenge's page shows of the checkout. */
export { CheckoutModal } from './CheckoutModal'
