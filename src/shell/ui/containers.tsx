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

/** Makes a view that always has these rules, beneath the style that it is given. */
export const box = (rules: ViewStyle) =>
  function Box({ style, ...props }: ViewProps) {
    return <View {...props} style={[rules, style]} />
  }

/** Both ways in the middle. */
export const CenteredContainer = box({ alignItems: 'center', justifyContent: 'center' })

/** In the middle between left and right. */
export const HorizontalCenteredContainer = box({ alignItems: 'center' })

export const RowContainer = box({ flexDirection: 'row' })

interface ScreenContainerProps extends ViewProps {
  /** All four when absent. */
  edges?: readonly Edge[]
}

/** Fills its parent, clear of the device's edges. What lies inside need not keep clear of them again. */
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
      // On phones the view asks the device alone. What lies around it may keep clear of an edge already.
      edges={edges.filter(edge => insets[edge] > 0)}
      style={[styles.screen, useWhiteGround(), style]}
    >
      <SafeAreaInsetsContext.Provider value={noInsets}>{children}</SafeAreaInsetsContext.Provider>
    </SafeAreaView>
  )
}

const allEdges: readonly Edge[] = ['top', 'right', 'bottom', 'left']
const noInsets = { top: 0, right: 0, bottom: 0, left: 0 }

/** Fills its parent and scrolls. */
export const ScreenScrollViewContainer = ({ style, ...props }: ScrollViewProps) => (
  <ScrollView
    // On iOS the keyboard would hide the fields that it is open for.
    automaticallyAdjustKeyboardInsets
    // Else the first tap on a button would do no more than close the keyboard.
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
