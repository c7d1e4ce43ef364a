import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { ScreenNames } from '@/config/routes'
import { drawing } from '@/design-system/vek-icons/drawing'
import { VekButton } from '@/design-system/vek-ui'
import { useTranslation } from '@/i18n'
import { useOpenScreen } from '@/shell/navigation'
import { textOn, useTheme } from '@/theme'
import { RaceButtonContainer } from './RaceButtonContainer'

interface RaceRankingsButtonProps {
  challengeId: string
  title: string
  containerStyle?: StyleProp<ViewStyle>
}

export const RaceRankingsButton = ({
  challengeId,
  containerStyle,
  title,
}: RaceRankingsButtonProps) => {
  const { grey40, grey80 } = useTheme().colors
  const openScreen = useOpenScreen()
  const color = textOn(grey40, grey80)
  return (
    <RaceButtonContainer style={containerStyle}>
      <VekButton
        activeOpacity={0.2}
        backgroundColor={grey40}
        icon={
          <View style={styles.icon}>
            <RankIcon color={color} />
          </View>
        }
        onPress={() => openScreen(ScreenNames.RACE_RANKINGS, { id: challengeId })}
        title={title}
        titleStyle={{ color, marginTop: 2 }}
        type="round"
      />
    </RaceButtonContainer>
  )
}

export const RaceResultsButton = ({ challengeId }: { challengeId: string }) => {
  const t = useTranslation()
  const openScreen = useOpenScreen()
  return (
    <RaceButtonContainer>
      <VekButton
        activeOpacity={0.2}
        onPress={() => openScreen(ScreenNames.RACE_RESULTS, { id: challengeId })}
        title={t('ds-challenges.race.panel_ranking_final')}
        type="round"
      />
    </RaceButtonContainer>
  )
}

/** The three steps of a podium. */
export const RankIcon = drawing(
  'RankIcon',
  'M1 10h6.5v11H1zM8.75 3h6.5v18h-6.5zM16.5 14H23v7h-6.5z',
)

const styles = StyleSheet.create({ icon: { height: 16, marginRight: 8, width: 16 } })
