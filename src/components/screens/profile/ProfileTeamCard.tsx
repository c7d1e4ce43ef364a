import { Pressable, View } from 'react-native'
import { ScreenNames } from '@/config/routes'
import { UserAvatar } from '@/design-system/vek-ui'
import { userUtils } from '@/engine/utils'
import type { Group, GroupMembership } from '@/engine/utils/records'
import { useTranslation } from '@/i18n'
import { LeftArrow } from '@/icons'
import { useOpenScreen } from '@/shell/navigation'
import { BoldText, RegularText } from '@/shell/ui'
import { makeStyles, Text, useTheme } from '@/theme'
import { mixpanelParams } from '@/tracking'

/** The member's team. A press opens the leaderboard of the team's members. */
export const ProfileTeamCard = ({ groupMeta }: { groupMeta: GroupMembership }) => {
  const styles = useStyles()
  const { colors, fontColor } = useTheme()
  const t = useTranslation()
  const open = useOpenScreen()
  const { _id, display, membersCount, name = '' }: Partial<Group> = groupMeta.group ?? {}
  const openLeaderboard = () =>
    open(ScreenNames.GENERAL_LEADERBOARD, {
      pageViewType: mixpanelParams.LEADERBOARD,
      source: mixpanelParams.PROFILE,
      subTeamId: _id,
      teamName: name,
    })
  return (
    <View>
      <Text role="heading" style={styles.title}>
        {t('profile.subtitle.team')}
      </Text>
      <Pressable onPress={openLeaderboard} role="button" style={styles.card}>
        <UserAvatar
          backgroundColor={colors.disabled}
          initials={userUtils.getInitials(name)}
          picture={display?.logo}
          size={56}
        />
        <View style={styles.texts}>
          <BoldText numberOfLines={2} size={16}>
            {name}
          </BoldText>
          {typeof membersCount === 'number' && (
            <RegularText color={fontColor.secondary}>
              {t('profile.team.member', { count: membersCount })}
            </RegularText>
          )}
        </View>
        <LeftArrow color={colors.disabledTab} scale={1.2} style={styles.chevron} />
      </Pressable>
    </View>
  )
}

const useStyles = makeStyles(({ colors, fontTitle4 }) => ({
  title: { ...fontTitle4, color: colors.grey80 },
  card: { alignItems: 'center', flexDirection: 'row', gap: 14, minHeight: 78 },
  texts: { flex: 1, gap: 4 },
  chevron: { transform: [{ rotate: '180deg' }] },
}))
