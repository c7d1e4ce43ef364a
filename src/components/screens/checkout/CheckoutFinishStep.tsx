import { useNavigation } from '@react-navigation/native'
import { useSelector } from 'react-redux'
import { ScreenNames } from '@/config/routes'
import { useTranslation } from '@/i18n'
import { IconError, Success } from '@/icons'
import { useOpenScreen } from '@/shell/navigation'
import { BoldText, RegularText } from '@/shell/ui'
import { getClientMetadata } from '@/state'
import type { Payment } from '@/state/payment'
import { makeStyles, useTheme } from '@/theme'
import { shouldDisplayPushAuthorizations } from '@/tracking'
import {
  Container,
  ContentContainer,
  FootButton,
  StepScrollView,
  TitleContainer,
} from './containers'
import { WaitingForm } from './WaitingForm'

interface CheckoutFinishStepProps {
  onClose: () => void
  payment: Payment
}

export const CheckoutFinishStep = ({
  onClose,
  payment: { paid, registration },
}: CheckoutFinishStepProps) => {
  const t = useTranslation()
  const styles = useStyles()
  const { colors } = useTheme()
  const navigation = useNavigation<{ navigate: (route: string) => void }>()
  const openScreen = useOpenScreen()
  const { iOSPushAuthorization } = useSelector(getClientMetadata) ?? {}
  if (!registration) return <WaitingForm />

  const hasFailed = registration === 'failed'
  const kind = paid?.price === 0 ? '-free' : ''
  const suffix = hasFailed ? '-error' : kind
  const finish = () => {
    if (hasFailed) {
      const path = t('more.contact.zendeskHelpUrl')
      openScreen(ScreenNames.WEBVIEW, { path, connect: false, absolute: true })
    }
    onClose()
    shouldDisplayPushAuthorizations({ navigation, iOSPushAuthorization })
  }
  return (
    <>
      <StepScrollView>
        <Container style={styles.content}>
          {hasFailed ? (
            <IconError backgroundColor={colors.error} height={60} width={60} />
          ) : (
            <Success backgroundColor={colors.available} height={60} width={60} />
          )}
          <TitleContainer>
            <BoldText role="heading" size={20} style={styles.title}>
              {t(`ds-payment.finish.title${suffix}`)}
            </BoldText>
          </TitleContainer>
          <RegularText style={styles.text}>{t(`ds-payment.finish.content1${suffix}`)}</RegularText>
          {!hasFailed && (
            <ContentContainer>
              <RegularText style={styles.text}>{t('ds-payment.finish.content2')}</RegularText>
            </ContentContainer>
          )}
        </Container>
      </StepScrollView>
      <FootButton
        onPress={finish}
        title={t(hasFailed ? 'ds-payment.finish.button-contact' : 'ds-payment.finish.button')}
      />
    </>
  )
}

const useStyles = makeStyles(({ colors, fontColor }) => ({
  content: { alignItems: 'center' },
  title: { color: fontColor.primary, textAlign: 'center' },
  text: { color: colors.grey80, textAlign: 'center' },
}))
