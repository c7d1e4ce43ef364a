import { LinearGradient } from 'expo-linear-gradient'
import { useState, type ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import Animated, { useAnimatedStyle } from 'react-native-reanimated'
import { convertHexToRgba } from '@/engine/utils/chars'
import { useTransition } from '@/shell/ui'
import { useTheme } from '@/theme'
import { Entrance } from '../Entrance'
import { ShowMoreButton } from '../ShowMoreButton'

/** Shows five rows, and the others after a press on a button. */
export const FoldedRows = ({ children, count }: { children: ReactNode; count: number }) => {
  const { white } = useTheme().colors
  const [isExpanded, setIsExpanded] = useState(false)
  const { position } = useTransition(isExpanded)

  const isCut = count > 5
  const collapsed = isCut ? 328 : count * ROW
  const expanded = isCut ? count * ROW + 60 : collapsed
  const height = useAnimatedStyle(() => ({
    height: collapsed + (expanded - collapsed) * position.value,
  }))
  const fading = useAnimatedStyle(() => ({ opacity: 1 - position.value }))
  return (
    <Animated.View style={[styles.box, height]}>
      {children}
      {isCut && (
        <>
          <Animated.View style={[styles.fade, fading]}>
            <LinearGradient
              colors={[convertHexToRgba(white, 0) ?? 'transparent', white, white]}
              style={StyleSheet.absoluteFill}
            />
          </Animated.View>
          <Entrance style={styles.button} y={60}>
            <ShowMoreButton isExpanded={isExpanded} onPress={() => setIsExpanded(!isExpanded)} />
          </Entrance>
        </>
      )}
    </Animated.View>
  )
}

/** The height of a pill with the space below it. */
const ROW = 64

const styles = StyleSheet.create({
  box: { overflow: 'hidden' },
  fade: { bottom: 0, height: 100, position: 'absolute', width: '100%' },
  button: { bottom: 8, position: 'absolute', width: '100%' },
})
