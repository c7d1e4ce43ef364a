import { ActivityIndicator, View, type StyleProp, type ViewStyle } from 'react-native'
import { VekButton } from '@/design-system/vek-ui'
import { useTranslation } from '@/i18n'
import { ScreenContainer } from '@/shell/ui'
import { makeStyles, Text, useTheme } from '@/theme'
import { ScreenHeader } from '../ScreenHeader/ScreenHeader'

interface LoadStateProps {
  hasFailed?: boolean
  onRetry: () => void
  /** Fills a whole page, below a header with a back button. */
  withBack?: boolean
  /** The title of the header that `withBack` adds. */
  title?: string
  style?: StyleProp<ViewStyle>
}

/**
 * Replaces a page or section until its data have loaded: a spinner, or after a failure an error
 * with a retry button.
 */
export const LoadState = ({ hasFailed, onRetry, style, title, withBack }: LoadStateProps) => {
  const styles = useStyles()
  const { primaryText } = useTheme().colors
  const t = useTranslation()
  const state = (
    <View style={[styles.room, style]}>
      {hasFailed ? (
        <>
          <Text role="alert" style={styles.message}>
            {t('global.error')}
          </Text>
          <VekButton
            buttonStyle={styles.button}
            onPress={() => onRetry()}
            title={t('global.button.retry')}
            type="round"
          />
        </>
      ) : (
        <ActivityIndicator aria-label={t('global.loading')} color={primaryText} size="large" />
      )}
    </View>
  )
  if (!withBack) return state
  return (
    <ScreenContainer>
      <ScreenHeader title={title} withBack />
      {state}
    </ScreenContainer>
  )
}

const useStyles = makeStyles(({ fontBody2, fontColor }) => ({
  room: { alignItems: 'center', flexGrow: 1, gap: 16, justifyContent: 'center', padding: 24 },
  message: { ...fontBody2, color: fontColor.primary, textAlign: 'center' },
  button: { minWidth: 160, paddingHorizontal: 24, width: 'auto' },
}))
