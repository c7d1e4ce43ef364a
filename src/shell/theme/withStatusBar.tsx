import { useIsFocused } from '@react-navigation/native'
import { memo, useEffect, useRef, type ComponentType, type FunctionComponent } from 'react'
import { withTheme, type Theme } from '@/theme'
import { setStatusBarLook } from './StatusBarArea'
import { withThemeContext } from './withThemeContext'

interface StatusBarOptions {
  /** The screen's top has the edition's own colour in both modes. */
  withThemeColor: boolean
}

/** Fits the device's status bar to the screen, whenever the screen is drawn again. */
export const withStatusBar =
  ({ withThemeColor }: StatusBarOptions) =>
  <Props extends object>(Component: ComponentType<Props>) => {
    // Coming into view and leaving it concerns the status bar alone.
    const Screen = memo(Component) as unknown as ComponentType<Props>
    const WithStatusBar = (props: Props & { isDark: boolean; theme: Theme }) => {
      const { isDark, theme } = props
      const { constBlack80, constWhite, secondary } = theme.colors
      const ground = withThemeColor ? secondary : isDark ? constBlack80 : constWhite
      const isLight = withThemeColor || isDark
      const isFocused = useIsFocused()
      const isShown = useRef(false)
      useEffect(() => {
        // When it first shows, the screen before is still in sight.
        if (isShown.current && isFocused) setStatusBarLook({ ground, isLight })
        isShown.current = true
      })
      // The next screen may have another ground, on which nobody could read the time.
      useEffect(() => (isFocused ? () => setStatusBarLook() : undefined), [isFocused])
      return <Screen {...props} />
    }
    WithStatusBar.displayName = `withStatusBar(${Component.displayName ?? Component.name})`
    return withThemeContext(withTheme(WithStatusBar)) as unknown as FunctionComponent<Props>
  }
