import { createContext, memo, useContext, useEffect } from 'react'
import { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated'
import { displayUtils } from '@/engine/utils'
import type { RankingRow } from '@/engine/utils/records'
import { useWording } from '@/state'
import { springConfig } from '@/utils/springConfig'
import { LeaderboardRankingRow, type TappedRow } from '../ranking/LeaderboardRankingRow'
import { LeaderboardStickyRow } from '../ranking/LeaderboardStickyRow'
import type { RankingListRowProps } from '../ranking/RankingList'

export interface RowSettings {
  rankingType: string
  unit: string
  sport?: string
  calculationMethod?: string
  handleOnPress: (row: TappedRow) => void
}

/** What all rows of a leaderboard share. It changes only with the applied filters. */
export const RowSettingsContext = createContext<RowSettings>({
  rankingType: 'groups',
  unit: 'points',
  handleOnPress: () => {},
})

export const ListedRow = memo(function ListedRow({
  isPodiumDisplayed,
  item,
}: RankingListRowProps<RankingRow>) {
  return <LeaderboardRankingRow {...useRowInputs(item)} isPodiumDisplayed={isPodiumDisplayed} />
})

/** The member's own row, which springs up from below the list. */
export const PinnedRow = memo(function PinnedRow({ item }: { item: RankingRow }) {
  const margin = useSharedValue(-300)
  useEffect(() => {
    margin.value = withSpring(0, springConfig())
  }, [margin])
  const stickySpring = useAnimatedStyle(() => ({ marginBottom: margin.value }))
  return <LeaderboardStickyRow {...useRowInputs(item)} stickySpring={stickySpring} />
})

/**
 * Formats the row at each render, since a leaderboard tab stays mounted when the language or the
 * units change.
 */
const useRowInputs = (item: RankingRow) => {
  const { handleOnPress, ...format } = useContext(RowSettingsContext)
  const wording = useWording()
  return {
    handleOnPress,
    item: displayUtils.formatLeaderboardItem({ ...format, ...wording, item }),
    sport: format.sport,
    unit: format.unit,
  }
}
