import { useSyncExternalStore } from 'react'
import { StatusBar, View } from 'react-native'
import { useTheme, useThemeContext } from '@/theme'

interface StatusBarLook {
  /** Of the time and the signs in the bar: else they are dark. */
  isLight: boolean
  ground: string
}

/**
 * The device's status bar. Android lets the application draw behind it, and a view as high as the
 * bar is its ground there.
 */
export const StatusBarArea = () => {
  const { colors } = useTheme()
  const { isDark } = useThemeContext()
  const { ground, isLight } = useSyncExternalStore(follow, () => wanted) ?? {
    ground: colors.white,
    isLight: isDark,
  }
  return (
    <View style={{ height: StatusBar.currentHeight, backgroundColor: ground }}>
      <StatusBar
        animated
        // Without a style Android would write in white on any ground.
        barStyle={isLight ? 'light-content' : 'dark-content'}
        showHideTransition="slide"
        translucent
      />
    </View>
  )
}

/** For the screen in front. Without a look the bar follows the theme. */
export const setStatusBarLook = (look?: StatusBarLook) => {
  if (look?.ground === wanted?.ground && look?.isLight === wanted?.isLight) return
  wanted = look
  listeners.forEach(tell => tell())
}

let wanted: StatusBarLook | undefined
const listeners = new Set<() => void>()

const follow = (tell: () => void) => {
  listeners.add(tell)
  return () => {
    listeners.delete(tell)
  }
}
