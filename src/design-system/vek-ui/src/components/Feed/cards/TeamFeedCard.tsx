import { Pressable, View } from 'react-native'
import { ScreenNames } from '@/config/routes'
import { LeaveGroupIcon } from '@/design-system/vek-icons'
import { Team } from '@/icons'
import { Text } from '@/theme'
import { PointsIconGradient } from '../PointsIconGradient'
import { useCardLook } from '../useCardLook'
import type { CardRecord } from './cardRecord'
import { layout } from './layout'
import { SuccessMark } from './SuccessMark'

/** Says that the member has joined or left a team. */
export const TeamFeedCard = ({
  hasBonus,
  hasScreen,
  name,
  openScreen,
  payload,
}: CardRecord<'group'>) => {
  const { colors, styles, t } = useCardLook()
  const hasLeft = Boolean(payload.isDeleted)
  const content = (
    <>
      <PointsIconGradient
        gradientColors={[hasLeft ? colors.error : colors.primary]}
        hasBonus={hasBonus}
        styles={styles}
      >
        {hasLeft ? (
          <LeaveGroupIcon color={colors.white} height={24} width={24} />
        ) : (
          <Team color={colors.white} scale={1} />
        )}
      </PointsIconGradient>
      <View style={[layout.texts, !hasLeft && styles.containerTitle]}>
        <Text style={styles.rowTitle}>
          {t(hasLeft ? 'ds-feed.leaveGroup.title' : 'feeds.team.title', { team: name ?? '' })}
        </Text>
        <Text style={styles.teamActivitySubtitle}>
          {t(hasLeft ? 'ds-feed.leaveGroup.subtitle' : 'feeds.team.subtitle')}
        </Text>
      </View>
    </>
  )
  if (hasLeft) return <View style={styles.container}>{content}</View>
  return (
    <Pressable
      disabled={!hasScreen(ScreenNames.GENERAL_LEADERBOARD)}
      onPress={() => openScreen(ScreenNames.GENERAL_LEADERBOARD)}
      role="button"
      style={styles.container}
    >
      {content}
      <SuccessMark color={colors.primary} style={styles.teamSuccessContainer} />
    </Pressable>
  )
}
