import { Image, type DimensionValue } from 'react-native'
import Animated, { useAnimatedStyle } from 'react-native-reanimated'
import { toImageSource, type Picture } from '@/shell/contexts'
import { useStatusBarGround } from '@/shell/theme/StatusBarArea'
import { CenteredContainer } from '@/shell/ui'
import { getThemeToken, useTheme } from '@/theme'
import { useSpringOnce } from './useSpringOnce'

interface DefaultSplashProps {
  /** The URL of a picture that rises from the bottom. */
  clientPicture?: string
  /** The edition's logo. */
  splashLogo?: Picture
  onEnd: () => void
}

export const DefaultSplash = ({ clientPicture, onEnd, splashLogo }: DefaultSplashProps) => {
  const theme = useTheme()
  const position = useSpringOnce(onEnd)
  const rise = useAnimatedStyle(() => ({
    transform: [{ translateY: -170 * position.value }],
  }))
  const size = {
    width: toDimension(getThemeToken<Size>(theme, 'splashScreen.logo.width', '170px')),
    height: toDimension(getThemeToken<Size>(theme, 'splashScreen.logo.height', '151px')),
  }
  const ground = getThemeToken(theme, 'splashScreenBackground', theme.colors.primary)
  useStatusBarGround(ground)
  const logo = toImageSource(splashLogo)
  return (
    <CenteredContainer style={{ flex: 1, backgroundColor: ground }}>
      {logo && <Image source={logo} resizeMode="contain" style={size} />}
      {clientPicture && (
        <Animated.Image
          source={{ uri: clientPicture }}
          resizeMode="contain"
          style={[{ position: 'absolute', top: '100%', width: 150, height: 150 }, rise]}
        />
      )}
    </CenteredContainer>
  )
}

/** Themes write sizes as 100, "170px" and "80%". */
type Size = number | string

const toDimension = (size: Size) => {
  const text = String(size)
  return (text.endsWith('%') ? text : parseFloat(text)) as DimensionValue
}
