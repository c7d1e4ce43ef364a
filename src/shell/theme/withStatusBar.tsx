import { useIsFocused } from '@react-navigation/native'
import { memo, useEffect, useRef, type ComponentType, type FunctionComponent } from 'react'
import { withTheme, type Theme } from '@/theme'
import { setStatusBarLook } from './StatusBarArea'
import { withThemeContext } from './withThemeContext'

interface StatusBarOptions {
  /**
   * Whether the top of the screen has the edition's secondary colour, in light and dark mode alike.
   */
  withThemeColor: boolean
}

/** Adapts the device's status bar to a screen whenever the screen renders. */
export const withStatusBar =
  ({ withThemeColor }: StatusBarOptions) =>
  <Props extends object>(Component: ComponentType<Props>) => {
    // Memoised, since a change of the focus concerns only the status bar.
    const Screen = memo(Component) as unknown as ComponentType<Props>
    const WithStatusBar = (props: Props & { isDark: boolean; theme: Theme }) => {
      const { isDark, theme } = props
      const { constBlack80, constWhite, secondary } = theme.colors
      const ground = withThemeColor ? secondary : isDark ? constBlack80 : constWhite
      const isLight = withThemeColor || isDark
      const isFocused = useIsFocused()
      const isShown = useRef(false)
      useEffect(() => {
        // During the first render, the previous screen is still visible.
        if (isShown.current && isFocused) setStatusBarLook({ ground, isLight })
        isShown.current = true
      })
      // Resets the status bar on blur, since the time could be unreadable on the next screen's
      // background.
      useEffect(() => (isFocused ? () => setStatusBarLook() : undefined), [isFocused])
      return <Screen {...props} />
    }
    WithStatusBar.displayName = `withStatusBar(${Component.displayName ?? Component.name})`
    return withThemeContext(withTheme(WithStatusBar)) as unknown as FunctionComponent<Props>
  }
