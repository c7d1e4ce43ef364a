import { useSyncExternalStore } from 'react'
import { StatusBar, View } from 'react-native'
import { shallowEqual } from 'react-redux'
import { useTheme, useThemeContext } from '@/theme'
import { createObservable } from '@/utils/observable'

interface StatusBarLook {
  /** Whether the time and the icons in the status bar are white. Otherwise they are dark. */
  isLight: boolean
  ground: string
}

/**
 * The device's status bar. On Android the application extends behind it, so a view of the same
 * height provides its background.
 */
export const StatusBarArea = () => {
  const { colors } = useTheme()
  const { isDark } = useThemeContext()
  const { ground, isLight } = useSyncExternalStore(wanted.subscribe, wanted.get) ?? {
    ground: colors.white,
    isLight: isDark,
  }
  return (
    <View style={{ height: StatusBar.currentHeight, backgroundColor: ground }}>
      <StatusBar
        animated
        // Without a style, Android shows white text on any background.
        barStyle={isLight ? 'light-content' : 'dark-content'}
        showHideTransition="slide"
        translucent
      />
    </View>
  )
}

/** Adapts the status bar to the focused screen. Without a look, the bar follows the theme. */
export const setStatusBarLook = (look?: StatusBarLook) => {
  if (!shallowEqual(look, wanted.get())) wanted.set(look)
}

const wanted = createObservable<StatusBarLook | undefined>(undefined)
