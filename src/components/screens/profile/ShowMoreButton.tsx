import { StyleSheet } from 'react-native'
import { VekButton } from '@/design-system/vek-ui'
import { useTranslation } from '@/i18n'

interface ShowMoreButtonProps {
  isExpanded?: boolean
  onPress: () => void
}

export const ShowMoreButton = ({ isExpanded, onPress }: ShowMoreButtonProps) => {
  const t = useTranslation()
  return (
    <VekButton
      buttonStyle={styles.button}
      onPress={onPress}
      title={t(isExpanded ? 'profile.activities.showless' : 'profile.activities.showmore')}
      type="round"
    />
  )
}

const styles = StyleSheet.create({
  button: { alignSelf: 'center', height: 40, minWidth: 100, width: 'auto' },
})
