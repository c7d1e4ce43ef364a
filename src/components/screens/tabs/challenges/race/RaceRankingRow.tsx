import { memo, useEffect } from 'react'
import { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated'
import { RankingRow, StickyCard, type RankingListRowProps } from '@/components/screens/leaderboard'
import { ScreenNames } from '@/config/routes'
import type { RankingRow as Row } from '@/engine/utils/records'
import { useTranslation } from '@/i18n'
import { useOpenScreen } from '@/shell/navigation'
import { springConfig } from '@/utils/springConfig'
import { useRaceSwitch } from './raceReads'
import { describeRunner, formatRaceTime, MISSING } from './raceTexts'

export const RaceRankingRow = memo(function RaceRankingRow({
  isPodiumDisplayed,
  item: { duration, user },
  onPress,
}: RankingListRowProps<Row>) {
  const { initials, name, picture } = describeRunner(user, useTranslation())
  return (
    <RankingRow
      isPodiumDisplayed={isPodiumDisplayed}
      item={{
        country: user?.locations?.country,
        initials,
        name,
        picture,
        rank: duration?.rankDesc,
        score: formatRaceTime(duration?.score),
      }}
      onPress={() => user && onPress?.(user._id)}
      withFlag={useRaceSwitch('country')}
      missingRank={MISSING}
    />
  )
})

/** The member's own row, which slides in over the list and leads to the profile. */
export const RaceStickyRow = ({ userChallengeRanking }: { userChallengeRanking: Row }) => {
  const openScreen = useOpenScreen()
  const shown = useSharedValue(0)
  useEffect(() => {
    shown.value = withSpring(1, springConfig())
  }, [shown])
  const stickySpring = useAnimatedStyle(() => ({
    left: (shown.value - 1) * 300,
    opacity: shown.value,
  }))
  return (
    <StickyCard style={stickySpring} testID="pinned-row">
      <RaceRankingRow
        isPodiumDisplayed={false}
        item={userChallengeRanking}
        onPress={userId =>
          openScreen(ScreenNames.PROFILE, { userId, initialRoute: ScreenNames.RACE_RANKINGS })
        }
      />
    </StickyCard>
  )
}
