import type { ReactElement } from 'react'
import { Image, Pressable, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { getCharacters } from '@/engine/utils/firstCharacter'
import { readableOn, Text, useTheme } from '@/theme'
import { usePicture } from './usePicture'

interface AvatarProps {
  /** One or a few letters, shown if there is no picture or it cannot be loaded. */
  title?: string
  /** URL of a picture. */
  source?: string
  /** Diameter in points. */
  size?: number
  /** Colour behind the letters or the picture. Defaults to the primary colour. */
  overlayColor?: string
  onPress?: () => void
  /** Opacity while pressed. */
  activeOpacity?: number
  /** Name for screen readers if the avatar can be pressed. Defaults to the title. */
  accessibilityLabel?: string
  style?: StyleProp<ViewStyle>
}

/** The round control that shows a picture or a short text. */
export const Avatar = ({
  title,
  source,
  size = 32,
  overlayColor,
  onPress,
  activeOpacity = 0.7,
  accessibilityLabel = title,
  style,
}: AvatarProps) => {
  const { colors, font } = useTheme()
  const picture = usePicture(source)
  const ground = overlayColor || colors.primary
  // The font size depends on the number of letters, but stops shrinking at 3.5 to stay readable:
  // longer titles are cut off. Half a letter is added for wide ones, since "MW" would end as "M…".
  const letters = Math.min(Math.max(1.5, getCharacters(title).length), 3.5)
  const circle = [
    styles.circle,
    { width: size, height: size, borderRadius: size / 2, backgroundColor: ground },
    style,
  ]
  const content: ReactElement = picture.isShown ? (
    <Image source={{ uri: source }} onError={picture.onError} style={styles.picture} />
  ) : (
    <Text
      // The circle does not grow with the system font, so the text must not either.
      allowFontScaling={false}
      numberOfLines={1}
      style={[font, styles.title, { fontSize: size / (letters + 0.5), color: readableOn(ground) }]}
    >
      {title}
    </Text>
  )
  if (!onPress) return <View style={circle}>{content}</View>
  return (
    <Pressable
      role="button"
      accessibilityLabel={accessibilityLabel}
      // Small circles are hard to hit.
      hitSlop={Math.max((44 - size) / 2, 0)}
      onPress={onPress}
      style={({ pressed }) => [circle, pressed && { opacity: activeOpacity }]}
    >
      {content}
    </Pressable>
  )
}

const styles = StyleSheet.create({
  circle: { overflow: 'hidden', alignItems: 'center', justifyContent: 'center' },
  picture: { width: '100%', height: '100%' },
  title: { maxWidth: '85%' },
})
