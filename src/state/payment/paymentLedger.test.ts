import { cardPayment } from '@/device/cardPayment'
import { PaymentLedger } from './paymentLedger'

jest.mock('@/device/cardPayment', () => ({ cardPayment: { getStatus: jest.fn() } }))

const payment = { orderId: 'o1', price: 2500, currency: 'EUR', priceToPay: 2500 }

test.each(['charged', 'paid'] as const)(
  'a payment that is %s stays so when a check from before is answered',
  async stage => {
    let answer = (_status: null) => {}
    const status = new Promise<null>(resolve => (answer = resolve))
    jest.mocked(cardPayment.getStatus).mockReturnValue(status)
    const ledger = new PaymentLedger('ann', 'race')
    await ledger.keep({ ...payment, stage: 'sent' })
    const check = ledger.check()
    await ledger.moveTo(stage, { ...payment, stage: 'sent' })
    answer(null)
    await check
    expect(ledger.payment?.stage).toBe(stage)
  },
)
