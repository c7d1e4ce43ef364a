import { Image, StyleSheet, useWindowDimensions, View } from 'react-native'
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated'
import { toImageSource, withLoginContext } from '@/shell/contexts'
import type { InputsOf } from '@/state'
import { useTheme } from '@/theme'
import { getLoginColors } from './loginTheme'

type LoginBackgroundProps = Pick<
  InputsOf<typeof withLoginContext>,
  | 'isBackgroundImageDisplayed'
  | 'loginBackgroundImage'
  | 'loginBackgroundImageIsFullScreen'
  | 'loginViewPagerWithoutBackground'
> & {
  /** The URL of the active page's picture. */
  imageSource?: string
}

/** The blurred picture of the active page, with a second picture over its lower edge. */
const Background = ({
  imageSource,
  isBackgroundImageDisplayed = true,
  loginBackgroundImage,
  loginBackgroundImageIsFullScreen: isFullScreen,
  loginViewPagerWithoutBackground,
}: LoginBackgroundProps) => {
  const { backgroundColor } = getLoginColors(useTheme())
  const window = useWindowDimensions()
  const isWide = window.width > window.height
  if (loginViewPagerWithoutBackground) return null
  const height = isFullScreen ? '100%' : '60%'
  const own = toImageSource(loginBackgroundImage)
  return (
    <View style={[styles.area, { height }]}>
      {imageSource && (
        <Animated.Image
          key={imageSource}
          blurRadius={4}
          entering={FadeIn.duration(500)}
          exiting={FadeOut.duration(500)}
          resizeMode="cover"
          source={{ uri: imageSource }}
          style={styles.picture}
        />
      )}
      {isBackgroundImageDisplayed && (
        <Image
          source={own ?? require('@/assets/img/onboarding/brush.png')}
          // In a wide window, "cover" would cut off the upper brush strokes.
          resizeMode={(own || isWide) && !isFullScreen ? 'stretch' : 'cover'}
          // The brush strokes blend into the background below them.
          tintColor={own ? undefined : backgroundColor}
          style={[styles.overlay, { height }]}
        />
      )}
    </View>
  )
}

export const LoginBackground = withLoginContext(Background)

const styles = StyleSheet.create({
  area: { position: 'absolute', top: 0, width: '100%', overflow: 'hidden' },
  // The picture is larger than its area, since the blur makes its edges transparent.
  picture: { position: 'absolute', inset: -10 },
  overlay: { position: 'absolute', bottom: 0, width: '100%' },
})
