import { ActivityIndicator } from 'react-native'
import { useTranslation } from '@/i18n'
import { useTheme } from '@/theme'

interface LoadingIndicatorProps {
  isLoading?: boolean
  color?: string
  size?: number | 'small' | 'large'
}

/** The system's spinner, while something loads. */
export const LoadingIndicator = ({ color, isLoading, size = 'small' }: LoadingIndicatorProps) => {
  const { colors } = useTheme()
  const t = useTranslation()
  if (!isLoading) return null
  return (
    <ActivityIndicator
      aria-label={t('global.loading')}
      color={color ?? colors.primary}
      size={size}
    />
  )
}
