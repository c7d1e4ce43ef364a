import { Pressable, StyleSheet, View } from 'react-native'
import { AmbassadorBadge } from '@/components/screens/leaderboard'
import { ScreenNames } from '@/config/routes'
import { LetterAvatar } from '@/design-system/vek-ui'
import type { FeedUser } from '@/engine/utils/records'
import { useTranslation } from '@/i18n'
import { useOpenScreen } from '@/shell/navigation'
import { BoldText, RegularText } from '@/shell/ui'
import { textOn, useTheme } from '@/theme'
import { getHumanizedDateFromNow } from '@/utils/recentDates'
import { useTeamColor } from '../useTeamColor'

interface TeamPostHeaderProps {
  actor: Partial<FeedUser>
  commentDate: string
  /** The id of the feed. */
  groupId: string
}

/** Shows who wrote a post or a comment, and when. */
export const TeamPostHeader = ({
  actor: { data, id },
  commentDate,
  groupId,
}: TeamPostHeaderProps) => {
  const { colors } = useTheme()
  const color = useTeamColor()
  const t = useTranslation()
  const open = useOpenScreen()
  const name = data?.name ?? t('ds-rankings.deleted.user')
  const [, teamId = ''] = groupId.split('_')
  const openProfile = id ? () => open(ScreenNames.PROFILE, { userId: id }) : undefined
  const nameText = (
    <BoldText color={textOn(colors.white, color)} numberOfLines={1}>
      {name}
    </BoldText>
  )
  return (
    <View style={styles.header}>
      <LetterAvatar
        onPress={openProfile}
        overlayColor={color}
        size={48}
        source={data?.picture}
        title={name}
      />
      <View style={styles.texts}>
        <View style={styles.nameRow}>
          {openProfile ? (
            <Pressable hitSlop={10} onPress={openProfile} role="link" style={styles.name}>
              {nameText}
            </Pressable>
          ) : (
            nameText
          )}
          <AmbassadorBadge rank={data?.ranks?.[teamId]} size={24} />
        </View>
        <RegularText color={colors.disabled} size={12}>
          {getHumanizedDateFromNow(commentDate)}
        </RegularText>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  header: { alignItems: 'center', flexDirection: 'row', gap: 12 },
  texts: { flex: 1 },
  nameRow: { alignItems: 'center', flexDirection: 'row', gap: 4, minHeight: 24 },
  name: { flexShrink: 1 },
})
