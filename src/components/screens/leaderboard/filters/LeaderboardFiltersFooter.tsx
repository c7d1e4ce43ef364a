import { useTranslation } from '@/i18n'
import { ModalAnswers } from '@/shell/kit/AppModal/ModalAnswers'
import { getThemeToken, textOn, useTheme } from '@/theme'

export const LeaderboardFiltersFooter = ({
  onClose,
  onSubmit,
}: {
  onClose: () => void
  onSubmit: () => void
}) => {
  const theme = useTheme()
  const { grey20, grey80, primary } = theme.colors
  const t = useTranslation()
  const confirmColor = getThemeToken(theme, 'validationButton.color', primary)
  return (
    <ModalAnswers
      cancel={{
        title: t('leaderboard.filters.modal.cancel.button'),
        backgroundColor: grey20,
        color: textOn(grey20, grey80),
        onPress: onClose,
      }}
      confirm={{
        title: t('leaderboard.filters.modal.confirm.button'),
        backgroundColor: confirmColor,
        color: textOn(confirmColor),
        onPress: onSubmit,
      }}
    />
  )
}
