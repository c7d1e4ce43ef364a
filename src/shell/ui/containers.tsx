import {
  ScrollView,
  StyleSheet,
  View,
  type ScrollViewProps,
  type ViewProps,
  type ViewStyle,
} from 'react-native'
import {
  SafeAreaInsetsContext,
  SafeAreaView,
  useSafeAreaInsets,
  type Edge,
} from 'react-native-safe-area-context'
import { useTheme } from '@/theme'

/** Returns a view component with these styles, which its `style` prop can override. */
export const box = (rules: ViewStyle) => {
  // In a browser, a `padding` outside a style sheet would override a `paddingRight` within one.
  const styles = StyleSheet.create({ box: rules })
  return function Box({ style, ...props }: ViewProps) {
    return <View {...props} style={[styles.box, style]} />
  }
}

/** Centres its content in both directions. */
export const CenteredContainer = box({ alignItems: 'center', justifyContent: 'center' })

/** Centres its content horizontally. */
export const HorizontalCenteredContainer = box({ alignItems: 'center' })

export const RowContainer = box({ flexDirection: 'row' })

interface ScreenContainerProps extends ViewProps {
  /** Defaults to all four. */
  edges?: readonly Edge[]
}

/**
 * Fills its parent within the safe area. Its content gets no insets, so that it does not apply them
 * again.
 */
export const ScreenContainer = ({
  children,
  edges = allEdges,
  style,
  ...props
}: ScreenContainerProps) => {
  const insets = useSafeAreaInsets()
  return (
    <SafeAreaView
      {...props}
      // On phones `SafeAreaView` only knows the device's insets, so edges that a parent already
      // avoids are left out.
      edges={edges.filter(edge => insets[edge] > 0)}
      style={[styles.screen, useWhiteGround(), style]}
    >
      <SafeAreaInsetsContext.Provider value={noInsets}>{children}</SafeAreaInsetsContext.Provider>
    </SafeAreaView>
  )
}

const allEdges: readonly Edge[] = ['top', 'right', 'bottom', 'left']
const noInsets = { top: 0, right: 0, bottom: 0, left: 0 }

/** A scroll view that fills its parent. */
export const ScreenScrollViewContainer = ({ style, ...props }: ScrollViewProps) => (
  <ScrollView
    // Without this, the keyboard would cover the focused field on iOS.
    automaticallyAdjustKeyboardInsets
    // Without this, the first tap on a button would only close the keyboard.
    keyboardShouldPersistTaps="handled"
    {...props}
    style={[styles.screen, useWhiteGround(), style]}
  />
)

export const ModalContainer = ({ style, ...props }: ViewProps) => (
  <View {...props} style={[styles.modal, useWhiteGround(), style]} />
)

/** The theme's white, which is dark in dark mode. */
const useWhiteGround = () => ({ backgroundColor: useTheme().colors.white })

const styles = StyleSheet.create({
  screen: { flexGrow: 1, flexShrink: 1, width: '100%', height: '100%' },
  modal: { borderRadius: 20 },
})
