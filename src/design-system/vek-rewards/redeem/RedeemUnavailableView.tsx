import { useTranslation } from '@/i18n'
import { DialogView, Paragraph } from './dialogParts'

export const RedeemUnavailableView = ({ onRequestClose }: { onRequestClose: () => void }) => {
  const t = useTranslation()
  return (
    <DialogView
      buttons={[{ title: t('global.button.ok').toUpperCase(), onPress: onRequestClose }]}
      title={t('rewards.unavailable.title')}
    >
      <Paragraph>{t('rewards.unavailable.subtitle')}</Paragraph>
    </DialogView>
  )
}
