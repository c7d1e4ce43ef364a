import { ActivityIndicator, type ActivityIndicatorProps } from 'react-native'
import { useTranslation } from '@/i18n'
import { useTheme } from '@/theme'

export const Spinner = (props: ActivityIndicatorProps) => {
  const t = useTranslation()
  const { colors } = useTheme()
  return <ActivityIndicator aria-label={t('global.loading')} color={colors.primary} {...props} />
}
