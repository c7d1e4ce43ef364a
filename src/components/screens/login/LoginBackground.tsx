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
  /** Address of the picture of the page shown. */
  imageSource?: string
}

/** The blurred picture of the current page. A second picture covers its lower edge. */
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
          // In a wide window the upper strokes would be cut off.
          resizeMode={(own || isWide) && !isFullScreen ? 'stretch' : 'cover'}
          // The strokes lead over to the ground below them.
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
  // The blur makes the rim transparent.
  picture: { position: 'absolute', inset: -10 },
  overlay: { position: 'absolute', bottom: 0, width: '100%' },
})
