import { useState } from 'react'
import { Image, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import Animated from 'react-native-reanimated'
import { useTheme } from '@/theme'

interface ProgressiveImageProps {
  source?: { uri?: string }
  thumbnailSource?: { uri?: string }
  style?: StyleProp<ViewStyle>
}

/** Shows a thumbnail at once, and the full picture over it once that has loaded. */
export const ProgressiveImage = ({ source, thumbnailSource, style }: ProgressiveImageProps) => {
  const { colors } = useTheme()
  return (
    <View style={[{ backgroundColor: colors.grey40, overflow: 'hidden' }, style]}>
      {thumbnailSource?.uri && (
        <Image source={{ uri: thumbnailSource.uri }} style={StyleSheet.absoluteFill} />
      )}
      {source?.uri && <FadingPicture key={source.uri} uri={source.uri} />}
    </View>
  )
}

const FadingPicture = ({ uri }: { uri: string }) => {
  const [isLoaded, setIsLoaded] = useState(false)
  return (
    <Animated.Image
      source={{ uri }}
      onLoad={() => setIsLoaded(true)}
      style={[
        StyleSheet.absoluteFill,
        { opacity: isLoaded ? 1 : 0, transitionProperty: 'opacity', transitionDuration: 300 },
      ]}
    />
  )
}
