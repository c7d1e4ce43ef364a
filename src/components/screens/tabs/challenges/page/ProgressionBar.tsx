import { memo, useEffect } from 'react'
import { StyleSheet, View, type TextStyle } from 'react-native'
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated'
import { getThemeToken, Text, toPoints, useTheme } from '@/theme'
import { springConfig } from '@/utils/springConfig'

interface ProgressionBarProps {
  /** The filled part, in per cent. */
  value?: number
  format?: (value: number) => string
  /** Passed to `format` in place of `value`, such as a number of repetitions. */
  valueToFormat?: number
  withValue?: boolean
  /**
   * The colour of the track. `progressionColor` is that of the fill, and `color` that of the text.
   */
  backgroundColor?: string
  progressionColor?: string
  color?: string
  /** Shows the fill at once, without an animation. */
  isImmediateSpring?: boolean
}

const Bar = ({
  value = 0,
  format = asPercentage,
  valueToFormat,
  withValue = true,
  backgroundColor,
  progressionColor,
  color,
  isImmediateSpring = false,
}: ProgressionBarProps) => {
  const theme = useTheme()
  const token = <Value,>(key: string, usual: Value) =>
    getThemeToken(theme, `progressionChallenge.${key}`, usual) || usual
  const share = Math.max(0, Math.min(100, value))
  const fill = { backgroundColor: progressionColor || token('progressionColor', 'blue') }
  return (
    <View style={styles.row}>
      <View
        aria-label={format(valueToFormat ?? value)}
        aria-valuemax={100}
        aria-valuemin={0}
        aria-valuenow={Math.round(share)}
        role="progressbar"
        style={[
          styles.track,
          { backgroundColor: backgroundColor || token('backgroundColor', 'red') },
        ]}
      >
        {isImmediateSpring ? (
          <View style={[styles.fill, fill, { width: `${share}%` }]} />
        ) : (
          <GrowingFill share={share} {...fill} />
        )}
      </View>
      {withValue && (
        <Text
          style={{
            color: color || token('color', 'blue'),
            fontFamily: token('fontFamily', 'neuzeit'),
            fontSize: toPoints(token<number | string>('fontSize', 14))[0],
            fontWeight: token<TextStyle['fontWeight']>('fontWeight', '700'),
            marginLeft: 10,
          }}
        >
          {format(valueToFormat ?? value)}
        </Text>
      )}
    </View>
  )
}

export const ProgressionBar = memo(Bar)

const GrowingFill = ({ share, backgroundColor }: { share: number; backgroundColor: string }) => {
  const shown = useSharedValue(0)
  useEffect(() => {
    shown.value = withSpring(share, springConfig())
  }, [share, shown])
  const width = useAnimatedStyle(() => ({ width: `${shown.value}%` }))
  return <Animated.View style={[styles.fill, { backgroundColor }, width]} />
}

const asPercentage = (value: number) => `${Math.round(value)}%`

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', flexGrow: 1 },
  track: { borderRadius: 3, flexGrow: 1, height: 6, overflow: 'hidden' },
  fill: { borderRadius: 3, bottom: 0, left: 0, position: 'absolute', top: 0 },
})
