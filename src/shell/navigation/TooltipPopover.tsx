import {
  ActivityIndicator,
  Modal,
  Pressable,
  StyleSheet,
  useWindowDimensions,
  View,
} from 'react-native'
import { getValueFromDeviceType } from '@/config/platform'
import { useTranslation } from '@/i18n'
import { Challenges } from '@/icons'
import { noFocusRing, RegularText } from '@/shell/ui'
import { readableOn, useTheme } from '@/theme'

/** The position and size of the marked element in the window. */
export interface Anchor {
  x: number
  y: number
  width: number
  height: number
}

interface TooltipPopoverProps {
  anchor: Anchor
  isLoading: boolean
  onDismiss: () => void
  onPress: () => void
}

/**
 * Dims the application except for the icon of the challenges tab, and shows the tooltip's text
 * above it.
 */
export const TooltipPopover = ({ anchor, isLoading, onDismiss, onPress }: TooltipPopoverProps) => {
  const { colors } = useTheme()
  const text = useTranslation()('ds-challenges.beginner_tooltip')
  const { width: windowWidth } = useWindowDimensions()
  const middle = anchor.x + anchor.width / 2
  const width = Math.min(7.5 * text.length, windowWidth - 2 * MARGIN)
  const left = Math.min(Math.max(middle - width / 2, MARGIN), windowWidth - MARGIN - width)
  const disc = {
    left: middle - DISC / 2,
    top: anchor.y + anchor.height / 2 - DISC / 2,
  }
  const mark = readableOn(colors.primary)
  return (
    <Modal
      animationType="fade"
      aria-label={text}
      navigationBarTranslucent
      onRequestClose={onDismiss}
      statusBarTranslucent
      transparent
    >
      {/* Takes the initial focus, but is no button: with a keyboard, Escape closes the tooltip. */}
      <View
        onResponderRelease={onDismiss}
        onStartShouldSetResponder={() => true}
        style={styles.overlay}
        tabIndex={-1}
      >
        <View style={[styles.above, { height: disc.top - GAP, left, width }]}>
          <Pressable
            aria-label={text}
            onPress={onPress}
            role="button"
            style={[styles.bubble, { backgroundColor: colors.primary }]}
          >
            {isLoading ? (
              <ActivityIndicator color={mark} />
            ) : (
              <RegularText color={mark} style={styles.text}>
                {text}
              </RegularText>
            )}
          </Pressable>
        </View>
        <Pressable
          aria-label={text}
          onPress={onPress}
          role="button"
          style={[styles.disc, disc, { backgroundColor: colors.white }]}
        >
          <Challenges color={colors.disabled} scale={0.8} />
        </Pressable>
      </View>
    </Modal>
  )
}

const MARGIN = 12
const GAP = 10
const DISC = 30

const styles = StyleSheet.create({
  overlay: {
    ...noFocusRing,
    ...StyleSheet.absoluteFill,
    backgroundColor: getValueFromDeviceType('rgba(0, 0, 0, 0.10)', 'rgba(0, 0, 0, 0.20)'),
  },
  // The area above the icon. The bubble is at its bottom, whatever its height.
  above: { position: 'absolute', top: 0, justifyContent: 'flex-end', pointerEvents: 'box-none' },
  bubble: {
    alignItems: 'center',
    borderRadius: 30,
    paddingHorizontal: 12,
    paddingVertical: 10,
  },
  text: { textAlign: 'center' },
  disc: {
    position: 'absolute',
    width: DISC,
    height: DISC,
    borderRadius: DISC / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
})
