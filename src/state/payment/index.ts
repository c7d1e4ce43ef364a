export type { Purchase } from './paymentFlow'
export { usePayment, type Payment } from './usePayment'
