import { ActivityIndicator, type ActivityIndicatorProps } from 'react-native'
import { useTranslation } from '@/i18n'
import { useTheme } from '@/theme'

/** The system's spinner in the edition's colour, with a name for screen readers. */
export const Spinner = ({ color, ...props }: ActivityIndicatorProps) => {
  const t = useTranslation()
  const { colors } = useTheme()
  return (
    <ActivityIndicator
      aria-label={t('global.loading')}
      color={color ?? colors.primary}
      {...props}
    />
  )
}
