import { StyleSheet } from 'react-native'
import Animated, { useAnimatedStyle } from 'react-native-reanimated'
import { CenteredContainer } from '@/shell/ui'
import { useTheme } from '@/theme'
import { useSpringOnce } from './useSpringOnce'

interface CustomLogoSplashProps {
  /** The URL of the logo. */
  logo: string
  onEnd: () => void
}

/** A splash on which the logo of the member's group or company fades in. */
export const CustomLogoSplash = ({ logo, onEnd }: CustomLogoSplashProps) => {
  const { colors } = useTheme()
  const position = useSpringOnce(onEnd)
  const fade = useAnimatedStyle(() => ({ opacity: position.value }))
  return (
    <CenteredContainer style={{ flex: 1, backgroundColor: colors.white }}>
      <Animated.Image
        source={{ uri: logo }}
        resizeMode="contain"
        style={[styles.logo, { backgroundColor: colors.constWhite }, fade]}
      />
    </CenteredContainer>
  )
}

const styles = StyleSheet.create({ logo: { width: 200, height: 200, borderRadius: 200 } })
