import { StyleSheet, View } from 'react-native'
import Svg, { Circle, G, Rect } from 'react-native-svg'
import { useTranslation } from '@/i18n'
import { useTheme } from '@/theme'
import { CARTRIDGE_HEIGHT } from './CartridgeFrame'

interface PlaceholdersProps {
  numberOfPlaceholder?: number
  titlePlaceholderStyle?: { marginTop?: number }
  challengeCartridgePlaceholderContainer?: { marginBottom?: number }
}

/** A placeholder for a title and its cartridges, each fainter than the one before. */
export const ChallengeCartridgePlaceholders = ({
  numberOfPlaceholder = 3,
  titlePlaceholderStyle: { marginTop = 15 } = {},
  challengeCartridgePlaceholderContainer: { marginBottom = 20 } = {},
}: PlaceholdersProps) => {
  const { colors } = useTheme()
  const t = useTranslation()
  return (
    <View accessible aria-label={t('global.loading')} role="progressbar">
      <View style={[styles.title, { backgroundColor: colors.grey20, marginTop }]} />
      {Array.from({ length: numberOfPlaceholder }, (_, index) => (
        <View
          key={index}
          style={{
            height: CARTRIDGE_HEIGHT,
            marginBottom,
            opacity: Math.min(1, 1 / (index + 0.5)),
          }}
        >
          <CartridgePlaceholderCard />
        </View>
      ))}
    </View>
  )
}

const CartridgePlaceholderCard = () => (
  <View style={{ backgroundColor: useTheme().colors.white, flex: 1 }}>
    <CartridgeSkeletonDrawing />
  </View>
)

const CartridgeSkeletonDrawing = () => (
  <Svg height="100%" viewBox="0 0 390 90" width="100%">
    <G fill={useTheme().colors.grey20}>
      <Circle cx={52} cy={45} r={20} />
      <Rect x={84} y={16} width={150} height={14} rx={7} />
      <Rect x={318} y={16} width={40} height={14} rx={7} />
      <Rect x={84} y={42} width={274} height={6} rx={3} />
      <Rect x={84} y={60} width={80} height={12} rx={6} />
      <Rect x={288} y={60} width={70} height={12} rx={6} />
    </G>
  </Svg>
)

const styles = StyleSheet.create({
  title: { borderRadius: 9, height: 18, marginLeft: 20, width: 60 },
})
