import { useSelector } from 'react-redux'
import { ScreenNames } from '@/config/routes'
import { CoinIcon } from '@/design-system/vek-rewards'
import { badgesSelectors } from '@/engine/store'
import { formatNumber } from '@/engine/utils/numbers'
import { useTranslation } from '@/i18n'
import { withAppContext } from '@/shell/contexts'
import { PointsIcon } from '@/shell/kit/PointsIcon/PointsIcon'
import { useOpenScreen } from '@/shell/navigation'
import {
  areOwnBadgesHeld,
  getCoins,
  getConnectedUser,
  getDistance,
  getPoints,
  getStatsLoading,
  getSteps,
  getUserRanking,
  getUserRankingInit,
  useLocale,
  type InputsOf,
} from '@/state'
import { useTheme } from '@/theme'
import { convertMeterToKilometer } from '@/utils/distance'
import { StatsContainer, StatsContent, StatsItemContainer, StatsText } from './pieces'

export interface FigureProps {
  /** Whether the member belongs to a group. */
  group: boolean
}

export const Points = withAppContext(function Points({
  group,
  hasTeamFeature,
  isLottel,
  isMarvo,
}: FigureProps & InputsOf<typeof withAppContext>) {
  const { format, isLoading, t } = useFigure()
  const points = useSelector(getPoints)
  const { score } = useSelector(getUserRanking)
  // No ranking is loaded for a member without a group.
  const isRankingAwaited = !useSelector(getUserRankingInit) && group
  const value = (hasTeamFeature && !isLottel && group && score) || points
  return (
    <StatsContainer isLoading={isMarvo ? isRankingAwaited : isLoading} withSeparator={false}>
      <StatsItemContainer>
        <StatsText>{format(Math.floor(value))}</StatsText>
        <PointsIcon color={useTheme().colors.primary} />
      </StatsItemContainer>
      <StatsContent>{t(isMarvo ? 'user.monthpoints' : 'user.points')}</StatsContent>
    </StatsContainer>
  )
})

export const Distance = () => {
  const { format, isLoading, t } = useFigure()
  return (
    <StatsContainer isLoading={isLoading} onPress={useOpenProfile()}>
      <StatsText>{format(convertMeterToKilometer(useSelector(getDistance)))}</StatsText>
      <StatsContent>{t('dashboard.stats.distance.label')}</StatsContent>
    </StatsContainer>
  )
}

export const Steps = () => {
  const { format, isLoading, t } = useFigure()
  return (
    <StatsContainer isLoading={isLoading}>
      <StatsText>{format(useSelector(getSteps))}</StatsText>
      <StatsContent>{t('dashboard.stats.steps.label')}</StatsContent>
    </StatsContainer>
  )
}

export const Coins = () => {
  const { format, isLoading, t } = useFigure()
  const coins = useSelector(getCoins)
  return (
    <StatsContainer isLoading={isLoading}>
      <StatsItemContainer>
        <StatsText>{coins ? format(Math.floor(coins)) : '-'}</StatsText>
        <CoinIcon color={useTheme().colors.coin} />
      </StatsItemContainer>
      <StatsContent>{t('user.coins')}</StatsContent>
    </StatsContainer>
  )
}

export const Challenges = () => {
  const t = useTranslation()
  const areOwn = useSelector(areOwnBadgesHeld)
  const hasArrived = Boolean(useSelector(badgesSelectors.userAllBadgesDataSelector)) && areOwn
  const hasFailed = useSelector(badgesSelectors.userAllBadgesErrorSelector)
  const count = useSelector(badgesSelectors.userAllBadgesTotalCountSelector) ?? 0
  return (
    <StatsContainer isLoading={!hasArrived && !hasFailed} onPress={useOpenProfile()}>
      <StatsText>{hasArrived ? count : '-'}</StatsText>
      <StatsContent>{t('dashboard.stats.challenges.label', { count })}</StatsContent>
    </StatsContainer>
  )
}

const useFigure = () => {
  const locale = useLocale()
  return {
    format: (value: number) => formatNumber(value, { locale }),
    isLoading: useSelector(getStatsLoading),
    t: useTranslation(),
  }
}

const useOpenProfile = () => {
  const openScreen = useOpenScreen()
  const { _id: userId } = useSelector(getConnectedUser)
  return () => openScreen(ScreenNames.PROFILE, { userId })
}
