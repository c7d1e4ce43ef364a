import type { ComponentProps } from 'react'
import { StickyCard } from './containers'
import { LeaderboardRankingRow, type LeaderboardRankingRowProps } from './LeaderboardRankingRow'

/** The row of the member, or of the member's group, on a card over the list. */
export const LeaderboardStickyRow = ({
  stickySpring,
  ...row
}: LeaderboardRankingRowProps & { stickySpring?: ComponentProps<typeof StickyCard>['style'] }) => (
  <StickyCard style={stickySpring} testID="pinned-row">
    <LeaderboardRankingRow {...row} isPodiumDisplayed={false} withBorder={false} />
  </StickyCard>
)
