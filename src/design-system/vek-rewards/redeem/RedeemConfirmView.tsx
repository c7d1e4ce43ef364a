import { charUtils } from '@/engine/utils'
import type { Reward } from '@/engine/utils/records'
import { useTranslation } from '@/i18n'
import { DialogView, Paragraph } from './dialogParts'

interface RedeemConfirmViewProps {
  reward: Partial<Reward>
  onConfirm: () => void
  onRequestClose: () => void
}

export const RedeemConfirmView = ({
  onConfirm,
  onRequestClose,
  reward,
}: RedeemConfirmViewProps) => {
  const t = useTranslation()
  const values = { value: reward.value ?? '-', brand: charUtils.stripHTML(reward.brand) }
  return (
    <DialogView
      buttons={[
        { title: t('global.button.cancel').toUpperCase(), onPress: onRequestClose },
        { title: t('global.button.confirm').toUpperCase(), onPress: onConfirm },
      ]}
      title={t('rewards.redeem.title')}
    >
      <Paragraph>{t('rewards.redeem.subtitle', values)}</Paragraph>
      <Paragraph isSmall>{charUtils.stripHTML(reward.legals)}</Paragraph>
    </DialogView>
  )
}
