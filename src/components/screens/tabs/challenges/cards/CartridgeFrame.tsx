import { memo, type ReactNode } from 'react'
import { Image, Pressable, StyleSheet, View } from 'react-native'
import { getThemeToken, toPoints, useTheme } from '@/theme'

export const CARTRIDGE_HEIGHT = 90

interface CartridgeFrameProps {
  imageUri?: string
  /** Laid out in a row with `space-between`, as are `bottomElements`. */
  topElements: ReactNode
  bottomElements: ReactNode
  /** Shown between the two rows. */
  children?: ReactNode
  onPress?: () => void
}

const Frame = ({
  imageUri,
  topElements,
  bottomElements,
  children,
  onPress,
}: CartridgeFrameProps) => {
  const theme = useTheme()
  const [size] = toPoints(
    getThemeToken<number | string>(theme, 'challenges.cartridge.badge.size', 40),
  )
  const badge = { height: size, width: size }
  return (
    <Pressable
      disabled={!onPress}
      onPress={onPress}
      role={onPress && 'button'}
      style={styles.frame}
    >
      {imageUri ? (
        <Image resizeMode="contain" source={{ uri: imageUri }} style={badge} />
      ) : (
        <View style={badge} />
      )}
      <View style={styles.column}>
        <View style={styles.row}>{topElements}</View>
        {children ? <View>{children}</View> : null}
        <View style={styles.row}>{bottomElements}</View>
      </View>
    </Pressable>
  )
}

/** A badge beside two rows of texts. */
export const CartridgeFrame = memo(Frame)

const styles = StyleSheet.create({
  frame: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: 12,
    minHeight: CARTRIDGE_HEIGHT,
    paddingHorizontal: 12,
    paddingVertical: 4,
  },
  column: { alignSelf: 'stretch', flex: 1, justifyContent: 'space-evenly' },
  row: { alignItems: 'center', flexDirection: 'row', justifyContent: 'space-between' },
})
