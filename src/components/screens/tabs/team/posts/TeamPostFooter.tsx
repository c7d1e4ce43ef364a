import { Pressable, StyleSheet, View } from 'react-native'
import { useTranslation } from '@/i18n'
import { BoldText, RegularText } from '@/shell/ui'
import { textOn, useTheme } from '@/theme'
import { useTeamColor } from '../useTeamColor'
import { ReplyIcon } from './drawings'

interface TeamPostFooterProps {
  commentsCount?: number
  onPressAnswer: () => void
}

export const TeamPostFooter = ({ commentsCount = 0, onPressAnswer }: TeamPostFooterProps) => {
  const { colors, fontColor } = useTheme()
  const color = textOn(colors.white, useTeamColor())
  const t = useTranslation()
  return (
    <Pressable hitSlop={8} onPress={() => onPressAnswer()} role="button" style={styles.footer}>
      <View style={styles.answer}>
        <ReplyIcon color={color} />
        <BoldText color={color}>{t('team.tab.feed.answer')}</BoldText>
      </View>
      {commentsCount > 0 && (
        <RegularText color={fontColor.secondary}>
          {t('team.tab.feed.seeComment', { count: commentsCount })}
        </RegularText>
      )}
    </Pressable>
  )
}

const styles = StyleSheet.create({
  footer: { gap: 6, paddingVertical: 4 },
  answer: { alignItems: 'center', flexDirection: 'row', gap: 8 },
})
