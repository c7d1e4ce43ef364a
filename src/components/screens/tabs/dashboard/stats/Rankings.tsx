import { useContext } from 'react'
import { useSelector } from 'react-redux'
import { ScreenNames } from '@/config/routes'
import type { RankingMetric } from '@/engine/utils/records'
import { useTranslation } from '@/i18n'
import { AppContext } from '@/shell/contexts'
import { useOpenScreen } from '@/shell/navigation'
import { getHasLiteFeatures, getUserRanking, getUserRankingLoading, type RootState } from '@/state'
import { positionByGroups, positionByUsers } from '@/state/groups/selectors'
import { Coins, type FigureProps } from './figures'
import { StatsContainer, StatsContent, StatsItemContainer, StatsText } from './pieces'
import { RankProgressionBadge } from './RankProgressionBadge'

/** Shows the rank of the member or of their team, or the coins when there is neither. */
export const Rankings = ({ group }: FigureProps) => {
  const hasTeamFeature = useContext(AppContext)?.hasTeamFeature
  if (useSelector(getHasLiteFeatures)) return <OwnRank />
  return hasTeamFeature && group ? <TeamRank /> : <Coins />
}

const OwnRank = () => {
  const position = useSelector(getUserRanking)
  if (useSelector(getUserRankingLoading)) return <StatsContainer isLoading />
  return position.rank ? <Rank position={position} /> : null
}

const TeamRank = () => {
  const ofTeam = useSelector(positionByGroups)
  const ofMember = useSelector(positionByUsers)
  const status = useSelector(({ dashboardLoads }: RootState) => dashboardLoads.position)
  if (!status || status === 'pending') return <StatsContainer isLoading />
  const isOfTeam = Object.keys(ofTeam).length > 0
  return <Rank isOfTeam={isOfTeam} position={isOfTeam ? ofTeam : ofMember} />
}

const Rank = ({ isOfTeam, position }: { isOfTeam?: boolean; position: RankingMetric }) => {
  const t = useTranslation()
  const openScreen = useOpenScreen()
  return (
    <StatsContainer onPress={() => openScreen(ScreenNames.GENERAL_LEADERBOARD)}>
      <StatsItemContainer>
        <StatsText>{position.rank ?? '-'}</StatsText>
        <RankProgressionBadge position={position} />
      </StatsItemContainer>
      <StatsContent>
        {t(isOfTeam ? 'dashboard.stats.team' : 'dashboard.stats.general')}
      </StatsContent>
    </StatsContainer>
  )
}
