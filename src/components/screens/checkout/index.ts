/** The part of the checkout that a challenge's page uses. */
export { CheckoutModal } from './CheckoutModal'
