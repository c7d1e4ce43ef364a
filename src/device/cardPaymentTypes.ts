import type { ReactNode } from 'react'

/** On whose behalf a payment runs. Without one the money goes to the owner of the key. */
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
  /** Absent when none could be made. */
  id?: string
  /** Why not, in the member's language. */
  message?: string
}

export interface CardConfirmation {
  orderSecret: string
  paymentMethodId: string
  /** Asked at the last moment: if not, nothing goes out and the call rejects. */
  isWanted: () => boolean
}

/** Statuses are in lower case. A call that gets no status rejects, which proves nothing. */
export interface CardPayment {
  isAvailable: () => boolean
  /** The form may show once this has resolved. */
  start: (account: CardAccount) => Promise<void>
  Form: (props: CardFormProps) => ReactNode
  /** Of the card in the form. */
  createPaymentMethod: (account: CardAccount) => Promise<PaymentMethod>
  confirm: (account: CardAccount, confirmation: CardConfirmation) => Promise<string>
  /** null when there is no such payment. */
  getStatus: (account: CardAccount, orderSecret: string) => Promise<string | null>
}
