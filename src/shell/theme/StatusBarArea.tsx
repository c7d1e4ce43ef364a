import { useEffect, useSyncExternalStore } from 'react'
import { StatusBar, View } from 'react-native'
import { useIsScreenInFront } from '@/device/windows'
import { constColors, readableOn, useTheme, useThemeContext } from '@/theme'
import { createObservable } from '@/utils/observable'

/**
 * The device's status bar. On Android the application extends behind it, so a view of the same
 * height provides its background.
 */
export const StatusBarArea = () => {
  const { colors } = useTheme()
  const { isDark } = useThemeContext()
  const ground = useSyncExternalStore(grounds.subscribe, getTopGround)?.color
  const isLight = ground ? readableOn(ground) === constColors.constWhite : isDark
  return (
    <View style={{ height: StatusBar.currentHeight, backgroundColor: ground ?? colors.white }}>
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

/**
 * Adapts the status bar to the colour at the top of a screen while the screen is in front. Without
 * a colour, the bar follows the theme. `isAboveScreens` is set for what covers every screen.
 */
export const useStatusBarGround = (color?: string, { isAboveScreens = false } = {}) => {
  const isInFront = useIsScreenInFront()
  useEffect(() => {
    if (!color || !isInFront) return
    const own = { color, isAboveScreens }
    grounds.set([...grounds.get(), own])
    return () => grounds.set(grounds.get().filter(each => each !== own))
  }, [color, isAboveScreens, isInFront])
}

/** The next screen may add its colour before the one before it has removed its own. */
const grounds = createObservable<{ color: string; isAboveScreens: boolean }[]>([])

const getTopGround = () =>
  grounds.get().find(({ isAboveScreens }) => isAboveScreens) ?? grounds.get().at(-1)
