import { Pressable, View } from 'react-native'
import { useSelector } from 'react-redux'
import { UserAvatar } from '@/design-system/vek-ui'
import { displayUtils } from '@/engine/utils'
import type { LeaderboardRow } from '@/engine/utils/display/ranking'
import { useTranslation } from '@/i18n'
import { Thunder } from '@/icons'
import { BoldText } from '@/shell/ui'
import { getUserMeasurementSystem } from '@/state'
import { makeStyles, Text, useTheme } from '@/theme'
import { AmbassadorBadge } from './AmbassadorBadge'
import { CountryFlag } from './CountryFlag'
import { MedalIcon } from './MedalIcon'

export const ROW_HEIGHT = 56

export type RankingRowItem = Partial<LeaderboardRow> & { country?: string }

interface RankingRowProps {
  item?: RankingRowItem
  onPress?: () => void
  /** Shows ranks in place of medals, which the podium has. */
  isPodiumDisplayed?: boolean
  /** Shown when the item has no rank. */
  missingRank?: string
  unit?: string
  sport?: string
  withBorder?: boolean
  withFlag?: boolean
  withPointsIcon?: boolean
}

/** A member or a group with place, picture, name and score. */
export const RankingRow = ({
  isPodiumDisplayed = false,
  item = {},
  missingRank,
  onPress,
  sport,
  unit,
  withBorder = true,
  withFlag = false,
  withPointsIcon = false,
}: RankingRowProps) => {
  const styles = useStyles()
  const { challenge, colors } = useTheme()
  const t = useTranslation()
  const measurementSystem = useSelector(getUserMeasurementSystem)
  const { country, emoji, emojiBackgroundColor, initials, name, picture, rank, score } = item

  const medalColor = rank && rank < 4 && challenge.race.medals.rankingColors?.[rank - 1]
  const unitText =
    (unit === 'distance' || unit === 'climb') &&
    t(`ds-leaderboard.unit.${displayUtils.extractTargetUnit({ measurementSystem, sport, unit })}`)

  return (
    <Pressable
      onPress={onPress && (() => onPress())}
      role="button"
      style={({ pressed }) => [styles.row, withBorder && styles.border, pressed && styles.pressed]}
      testID="ranking-row"
    >
      <View style={styles.rank}>
        {medalColor && !isPodiumDisplayed ? (
          <View accessible aria-label={String(rank)} role="img" style={styles.medal}>
            <MedalIcon medalColor={medalColor} />
          </View>
        ) : (
          <BoldText color={colors.grey80}>{missingRank ? rank || missingRank : rank}</BoldText>
        )}
      </View>
      <View aria-hidden style={styles.picture}>
        {emoji && emojiBackgroundColor ? (
          <View style={[styles.disc, { backgroundColor: emojiBackgroundColor }]}>
            <Text allowFontScaling={false} style={styles.emoji}>
              {emoji}
            </Text>
          </View>
        ) : (
          <UserAvatar
            // The list reuses a row for another member, so each picture mounts its own avatar.
            key={picture}
            backgroundColor={colors.grey40}
            fontColor={colors.grey60}
            fontSize={14}
            initials={initials}
            picture={picture}
            size={32}
          />
        )}
      </View>
      <View style={styles.nameBlock}>
        <BoldText numberOfLines={1} style={styles.name}>
          {name}
        </BoldText>
        <AmbassadorBadge rank={item.teamUserRank} size={20} />
        {withFlag && country ? (
          <View style={styles.flag}>
            <CountryFlag country={country} />
          </View>
        ) : null}
      </View>
      <View style={styles.score}>
        <BoldText color={colors.grey80}>{unitText ? `${score} ${unitText}` : score}</BoldText>
        {withPointsIcon && <Thunder color={colors.primary} height={16} scale={1} width={8} />}
      </View>
    </Pressable>
  )
}

const useStyles = makeStyles(({ colors }) => {
  const line = { alignItems: 'center', flexDirection: 'row', gap: 4 } as const
  return {
    row: { ...line, gap: 8, minHeight: ROW_HEIGHT, paddingHorizontal: 20 },
    border: { borderBottomColor: colors.grey20, borderBottomWidth: 1 },
    pressed: { backgroundColor: colors.grey20 },
    rank: { alignItems: 'center', minWidth: 30 },
    medal: { height: 26, width: 26 },
    picture: { height: 32, width: 32 },
    disc: { alignItems: 'center', borderRadius: 16, flex: 1, justifyContent: 'center' },
    emoji: { fontSize: 16 },
    nameBlock: { ...line, flex: 1 },
    name: { flexShrink: 1 },
    flag: { height: 16, width: 16 },
    score: { ...line, justifyContent: 'flex-end', minWidth: 80 },
  }
})
