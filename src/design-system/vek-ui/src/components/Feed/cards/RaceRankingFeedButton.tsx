import { View } from 'react-native'
import { dayjs } from '@/config/dates'
import { ScreenNames } from '@/config/routes'
import { ProvisionalRanking } from '@/design-system/vek-icons'
import { useTranslation } from '@/i18n'
import { textOn, useTheme } from '@/theme'
import { VekButton } from '../../VekButton/VekButton'
import type { FeedInputs } from './cardRecord'

interface RaceRankingFeedButtonProps extends Pick<FeedInputs, 'openScreen'> {
  end?: string
  resourceId: string
}

/** Opens the provisional ranking during a race, and the results afterwards. */
export const RaceRankingFeedButton = ({
  end,
  openScreen,
  resourceId,
}: RaceRankingFeedButtonProps) => {
  const { colors, fontColor } = useTheme()
  const t = useTranslation()
  const hasEnded = Boolean(end) && dayjs().isAfter(end)
  const ground = hasEnded ? colors.primary : colors.grey
  return (
    <VekButton
      activeOpacity={0.2}
      backgroundColor={ground}
      buttonStyle={{ marginTop: 12 }}
      icon={
        !hasEnded && (
          <View style={{ height: 16, marginRight: 8, width: 16 }}>
            <ProvisionalRanking />
          </View>
        )
      }
      onPress={() =>
        openScreen(hasEnded ? ScreenNames.RACE_RESULTS : ScreenNames.RACE_RANKINGS, {
          id: resourceId,
        })
      }
      title={t(
        hasEnded
          ? 'ds-challenges.race.panel_ranking_final'
          : 'ds-challenges.race.panel_ranking_tmp',
      )}
      titleStyle={{
        color: textOn(ground, hasEnded ? colors.white : fontColor.secondary),
        marginTop: 3,
      }}
      type="round"
    />
  )
}
