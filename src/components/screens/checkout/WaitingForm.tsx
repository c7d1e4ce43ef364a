import { useEffect, useEffectEvent } from 'react'
import { StyleSheet } from 'react-native'
import { VekButton } from '@/design-system/vek-ui'
import { useTranslation } from '@/i18n'
import { Spinner } from '@/shell/kit/LoadingIndicator/Spinner'
import { RegularText } from '@/shell/ui'
import type { Payment } from '@/state/payment'
import { Container, StepScrollView } from './containers'
import { usePurchase } from './usePurchase'

interface WaitingFormProps {
  /** Says what has failed. Without it only the spinner shows. */
  message?: string
  onRetry?: () => void
}

export const WaitingForm = ({ message, onRetry }: WaitingFormProps) => {
  const t = useTranslation()
  return (
    <StepScrollView>
      <Container style={styles.box}>
        {message && onRetry ? (
          <>
            <RegularText role="alert" style={styles.message}>
              {message}
            </RegularText>
            <VekButton onPress={() => onRetry()} title={t('global.button.retry')} type="round" />
          </>
        ) : (
          <Spinner size="large" />
        )}
      </Container>
    </StepScrollView>
  )
}

/** Orders a free product as soon as it is mounted. */
export const FreeOrder = ({ payment: { failure, isReady, pay, phase } }: { payment: Payment }) => {
  const t = useTranslation()
  const getPurchase = usePurchase()
  const isIdle = isReady && phase === 'idle'
  const order = useEffectEvent(() => pay(getPurchase()))
  useEffect(() => {
    if (isIdle && !failure) order()
  }, [failure, isIdle])
  return (
    <WaitingForm
      message={phase === 'idle' && failure ? t('global.error') : undefined}
      onRetry={() => pay(getPurchase())}
    />
  )
}

const styles = StyleSheet.create({
  box: { gap: 24, justifyContent: 'center', minHeight: 300, paddingVertical: 48 },
  message: { textAlign: 'center' },
})
