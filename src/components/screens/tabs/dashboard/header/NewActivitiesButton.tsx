import { StyleSheet } from 'react-native'
import { VekButton } from '@/design-system/vek-ui'
import { useTranslation } from '@/i18n'
import { LongArrow } from '@/icons'
import { textOn, useTheme } from '@/theme'

export const NewActivitiesButton = ({ onRefresh }: { onRefresh: () => void }) => {
  const { black, white } = useTheme().colors
  const t = useTranslation()
  const color = textOn(black, white)
  return (
    <VekButton
      backgroundColor={black}
      buttonStyle={styles.button}
      icon={<LongArrow color={color} rotate="leftleft" />}
      onPress={() => onRefresh()}
      title={t('global.button.newActivities')}
      titleStyle={[styles.title, { color }]}
      type="round"
    />
  )
}

const styles = StyleSheet.create({
  button: { height: 32, maxWidth: '100%', paddingHorizontal: 12, width: 'auto' },
  title: { fontSize: 12, marginLeft: 6 },
})
