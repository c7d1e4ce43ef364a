import { Pressable, StyleSheet, View } from 'react-native'
import { useTranslation } from '@/i18n'
import { BoldText } from '@/shell/ui'
import { getThemeToken, textOn, useTheme } from '@/theme'

export const LeaderboardFiltersFooter = ({
  onClose,
  onSubmit,
}: {
  onClose: () => void
  onSubmit: () => void
}) => {
  const theme = useTheme()
  const { grey20, grey80, primary, white } = theme.colors
  const t = useTranslation()
  const button = (title: string, onPress: () => void, ground: string, color: string) => (
    <Pressable
      onPress={() => onPress()}
      role="button"
      style={[styles.button, { backgroundColor: ground }]}
    >
      <BoldText color={textOn(ground, color)} style={styles.title}>
        {title}
      </BoldText>
    </Pressable>
  )
  const confirmColor = getThemeToken(theme, 'validationButton.color', primary)
  return (
    <View style={styles.row}>
      {button(t('leaderboard.filters.modal.cancel.button'), onClose, grey20, grey80)}
      {button(t('leaderboard.filters.modal.confirm.button'), onSubmit, confirmColor, white)}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  button: { flex: 1, justifyContent: 'center', minHeight: 64 },
  title: { textAlign: 'center' },
})
