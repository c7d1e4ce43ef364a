import { StyleSheet, View } from 'react-native'
import Svg, { Circle, G, Rect } from 'react-native-svg'
import { useTranslation } from '@/i18n'
import { useTheme } from '@/theme'

export const LargeChallengeCardPlaceholder = () => {
  const t = useTranslation()
  return (
    <View accessible aria-label={t('global.loading')} role="progressbar" style={styles.block}>
      <ChallengeCardSkeleton />
    </View>
  )
}

const ChallengeCardSkeleton = () => (
  <View style={[styles.card, { backgroundColor: useTheme().colors.grey20 }]}>
    <View style={styles.lowerPart}>
      <ChallengeCardSkeletonDrawing />
    </View>
  </View>
)

const ChallengeCardSkeletonDrawing = () => (
  <Svg height="100%" viewBox="0 0 343 133" width="100%">
    <G fill={useTheme().colors.grey40}>
      <Circle cx={48} cy={32} r={28} />
      <Rect x={96} y={14} width={160} height={14} rx={7} />
      <Rect x={96} y={38} width={220} height={12} rx={6} />
      <Rect x={20} y={78} width={70} height={12} rx={6} />
      <Rect x={20} y={98} width={100} height={14} rx={7} />
      <Rect x={253} y={78} width={70} height={12} rx={6} />
      <Rect x={203} y={98} width={120} height={14} rx={7} />
    </G>
  </Svg>
)

const styles = StyleSheet.create({
  block: { height: 400, paddingBottom: 24, paddingHorizontal: 20 },
  card: { borderRadius: 20, flex: 1, justifyContent: 'flex-end' },
  lowerPart: { height: '40%' },
})
