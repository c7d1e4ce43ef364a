import { useEffect, useState } from 'react'
import { Platform, StyleSheet, View } from 'react-native'

/**
 * Whether a guard covers buttons, too. In a browser, `ignoreSecondClicks` protects them without a
 * delay.
 */
export const coversButtons = Platform.OS !== 'web'

/**
 * Takes the touches on what it covers for its first milliseconds. Without it, the second press of a
 * double press would reach what the first one has opened.
 */
export const TouchGuard = ({ milliseconds }: { milliseconds: number }) => {
  const [isOver, setIsOver] = useState(false)
  useEffect(() => {
    const timer = setTimeout(() => setIsOver(true), milliseconds)
    return () => clearTimeout(timer)
  }, [milliseconds])
  if (isOver) return null
  return <View collapsable={false} style={StyleSheet.absoluteFill} testID="touch-guard" />
}
