import { memo, useEffect } from 'react'
import { View, type StyleProp, type ViewStyle } from 'react-native'
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'
import { withStyles } from '@/theme'
import { AnimatedGradient } from '../AnimatedGradient/AnimatedGradient'
import { getStyles, type FeedCardStyles } from '../Feed/getStyles'

interface AnimatedFeedPlaceholderProps {
  animating?: boolean
  styles: FeedCardStyles
}

const FeedPlaceholder = ({ animating, styles }: AnimatedFeedPlaceholderProps) => {
  const opacity = useSharedValue(0)
  const fade = useAnimatedStyle(() => ({ opacity: opacity.value }))
  useEffect(() => {
    opacity.value = withTiming(1, { duration: 600 })
  }, [opacity])
  if (!animating) return null
  const day = (
    <>
      <Shape style={styles.date} />
      <View style={styles.card}>
        <View style={styles.rowContainer}>
          <View style={styles.badge}>
            <Shape style={styles.badgeImage} />
          </View>
          <View>
            <Shape style={styles.title} />
            <Shape style={styles.content} />
          </View>
        </View>
        <Shape style={styles.placeHolderSuccessContainer} />
      </View>
    </>
  )
  return (
    <Animated.View style={[styles.placeHolderContainer, fade]}>
      {day}
      {day}
      <Shape style={styles.picture} />
    </Animated.View>
  )
}

const Shape = ({ style }: { style: StyleProp<ViewStyle> }) => (
  <View style={style}>
    <AnimatedGradient />
  </View>
)

/** Placeholder for two days of the activity feed. */
export const AnimatedFeedPlaceholder = withStyles(getStyles)(memo(FeedPlaceholder))
