import { useTranslation } from '@/i18n'
import { AppModal } from '@/shell/kit/AppModal/AppModal'
import { RegularText } from '@/shell/ui'
import { InfoContainer } from '../registration/modalParts'

/** Takes no payment yet. */
export const CheckoutModal = (props: { isVisible: boolean; onClose: () => void }) => {
  const t = useTranslation()
  return (
    <AppModal {...props}>
      <InfoContainer>
        <RegularText>{t('challenge.registration.error.payment-required')}</RegularText>
      </InfoContainer>
    </AppModal>
  )
}
