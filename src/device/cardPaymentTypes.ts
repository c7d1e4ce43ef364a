import type { ReactNode } from 'react'

/** The account that receives a payment. By default, that is the owner of the Stripe key. */
export interface CardAccount {
  connectedAccount?: string
}

export interface CardFormProps {
  colors: Record<'accent' | 'border' | 'error' | 'ground' | 'hint' | 'text', string>
  /** The colours are those of the dark mode. */
  isDark: boolean
  onCompleteChange: (isComplete: boolean) => void
}

export interface PaymentMethod {
  /** Absent when no payment method could be made. */
  id?: string
  /** Why no payment method could be made, in the member's language. */
  message?: string
}

export interface CardConfirmation {
  orderSecret: string
  paymentMethodId: string
  /** Called just before the payment. If it returns false, nothing is sent and `confirm` rejects. */
  isWanted: () => boolean
}

/**
 * Statuses are in lower case. A call rejects when it gets no status, which does not mean that the
 * payment has failed.
 */
export interface CardPayment {
  isAvailable: () => boolean
  /** The form may show once this has resolved. */
  start: (account: CardAccount) => Promise<void>
  Form: (props: CardFormProps) => ReactNode
  /** Makes a payment method of the card in the form. */
  createPaymentMethod: (account: CardAccount) => Promise<PaymentMethod>
  confirm: (account: CardAccount, confirmation: CardConfirmation) => Promise<string>
  /** null when there is no such payment. */
  getStatus: (account: CardAccount, orderSecret: string) => Promise<string | null>
}
