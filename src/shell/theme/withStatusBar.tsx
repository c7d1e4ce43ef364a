import { useEffect, useRef, type ComponentType, type FunctionComponent } from 'react'
import { StatusBar } from 'react-native'
import { isAndroid } from '@/config/platform'
import { withTheme, type Theme } from '@/theme'
import { withThemeContext } from './withThemeContext'

interface StatusBarOptions {
  /** The screen's top has the edition's own colour in both modes. */
  withThemeColor: boolean
}

/** Fits the device's status bar to the screen, whenever the screen is drawn again. */
export const withStatusBar =
  ({ withThemeColor }: StatusBarOptions) =>
  <Props extends object>(Component: ComponentType<Props>) => {
    const WithStatusBar = (props: Props & { isDark: boolean; theme: Theme }) => {
      const { isDark, theme } = props
      const isShown = useRef(false)
      useEffect(() => {
        // The first time it keeps what the screen before has set.
        if (isShown.current) fitStatusBar(theme, isDark, withThemeColor)
        isShown.current = true
      })
      return <Component {...props} />
    }
    WithStatusBar.displayName = `withStatusBar(${Component.displayName ?? Component.name})`
    return withThemeContext(withTheme(WithStatusBar)) as unknown as FunctionComponent<Props>
  }

const fitStatusBar = ({ colors }: Theme, isDark: boolean, withThemeColor: boolean) => {
  StatusBar.setBarStyle(withThemeColor || isDark ? 'light-content' : 'dark-content')
  if (!isAndroid) return
  const ground = isDark ? colors.constBlack80 : colors.constWhite
  StatusBar.setBackgroundColor(withThemeColor ? colors.secondary : ground)
}
