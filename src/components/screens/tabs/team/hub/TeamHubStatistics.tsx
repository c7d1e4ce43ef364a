import { LinearGradient } from 'expo-linear-gradient'
import { StyleSheet, View } from 'react-native'
import { useTranslation } from '@/i18n'
import { BoldText, RegularText } from '@/shell/ui'
import { withTeamContext, type TeamSettings } from '@/state'
import { useTheme } from '@/theme'

export interface CompanyFigures {
  participants?: number
  /** How many groups the company has. */
  total?: number
}

interface Props {
  rankingContext?: TeamSettings['ranking']
  rootGroupStatistics?: CompanyFigures
}

/** The company's two figures, at the lower edge of its cover picture. */
export const TeamHubStatistics = withTeamContext(
  ({ rankingContext, rootGroupStatistics }: Props) => {
    const { stats1, stats2 } = rankingContext?.page?.header ?? {}
    return (
      <LinearGradient colors={['rgba(0, 0, 0, 0)', 'rgba(0, 0, 0, 1)']} style={styles.band}>
        <Figure caption={stats1} count={rootGroupStatistics?.participants} side="left" />
        <Figure caption={stats2} count={rootGroupStatistics?.total} side="right" />
      </LinearGradient>
    )
  },
)

interface FigureProps {
  /** The translation key of the caption. */
  caption?: string
  count?: number
  side: 'left' | 'right'
}

const Figure = ({ caption, count, side }: FigureProps) => {
  const { colors } = useTheme()
  const t = useTranslation()
  if (!count) return <View />
  return (
    <View accessible>
      <BoldText color={colors.constWhite} size={22} style={{ textAlign: side }}>
        {count}
      </BoldText>
      <RegularText color={colors.halfWhite} maxFontSizeMultiplier={1.2} style={{ textAlign: side }}>
        {caption && t(caption, { count })}
      </RegularText>
    </View>
  )
}

const styles = StyleSheet.create({
  band: {
    alignItems: 'flex-end',
    bottom: 0,
    flexDirection: 'row',
    height: 72,
    justifyContent: 'space-between',
    paddingBottom: 10,
    paddingHorizontal: 12,
    pointerEvents: 'none',
    position: 'absolute',
    width: '100%',
  },
})
