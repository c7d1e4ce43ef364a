import { StyleSheet, View } from 'react-native'
import { useTranslation } from '@/i18n'
import { RegularBoldTitle, RegularTitle } from '@/shell/ui'
import { useTheme } from '@/theme'
import { TeamFeedEmptyDrawing } from '../posts/drawings'
import { useTeamColor } from '../useTeamColor'

export const TeamFeedEmptyState = () => {
  const { fontColor } = useTheme()
  const t = useTranslation()
  return (
    <View style={styles.empty}>
      <View style={styles.drawing}>
        <TeamFeedEmptyDrawing accentColor={useTeamColor()} />
      </View>
      <RegularBoldTitle size={16}>{t('team.tab.feed.motivateYourColleagues')}</RegularBoldTitle>
      <RegularTitle color={fontColor.secondary} size={14}>
        {t('team.tab.feed.writeDescription')}
      </RegularTitle>
    </View>
  )
}

const styles = StyleSheet.create({
  empty: { alignItems: 'center', gap: 8, paddingBottom: 24 },
  drawing: { height: 150, width: 200 },
})
