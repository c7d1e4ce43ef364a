import { useSyncExternalStore } from 'react'
import { StatusBar, View } from 'react-native'
import { shallowEqual } from 'react-redux'
import { useTheme, useThemeContext } from '@/theme'
import { createObservable } from '@/utils/observable'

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
  const { ground, isLight } = useSyncExternalStore(wanted.subscribe, wanted.get) ?? {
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
  if (!shallowEqual(look, wanted.get())) wanted.set(look)
}

const wanted = createObservable<StatusBarLook | undefined>(undefined)
