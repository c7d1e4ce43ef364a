import { useEffect, useState } from 'react'
import { useSelector } from 'react-redux'
import { cardPayment } from '@/device/cardPayment'
import type { CardFormProps } from '@/device/cardPaymentTypes'
import { checkoutSelectors } from '@/engine/store'
import { useTranslation } from '@/i18n'
import { LoadState } from '@/shell/kit/LoadState/LoadState'
import { RegularText } from '@/shell/ui'
import { useTheme, useThemeContext } from '@/theme'

type CardFieldProps = Pick<CardFormProps, 'onCompleteChange'>

/** The card form, or a text that says that this build takes no cards. */
export const CardField = (props: CardFieldProps) => {
  const t = useTranslation()
  if (cardPayment.isAvailable()) return <StartedForm {...props} />
  return <RegularText>{t('ds-checkout.payment.unavailable')}</RegularText>
}

const StartedForm = ({ onCompleteChange }: CardFieldProps) => {
  const { colors, fontColor } = useTheme()
  const { isDark } = useThemeContext()
  const { connectedAccount } = useSelector(checkoutSelectors.checkoutProductSelector)
  const [status, setStatus] = useState<'starting' | 'started' | 'failed'>('starting')
  useEffect(() => {
    if (status !== 'starting') return
    cardPayment.start({ connectedAccount }).then(
      () => setStatus('started'),
      () => setStatus('failed'),
    )
  }, [connectedAccount, status])

  if (status !== 'started') {
    return <LoadState hasFailed={status === 'failed'} onRetry={() => setStatus('starting')} />
  }
  return (
    <cardPayment.Form
      colors={{
        accent: colors.primary,
        border: colors.grey40,
        error: colors.error,
        ground: colors.white,
        hint: colors.grey80,
        text: fontColor.primary,
      }}
      isDark={isDark}
      onCompleteChange={onCompleteChange}
    />
  )
}
