export type { OpenPayment } from './openPayment'
export type { PaymentFailure, PaymentPhase, Purchase } from './paymentFlow'
export { usePayment, type Payment } from './usePayment'
