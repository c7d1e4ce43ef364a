import { memo, useMemo } from 'react'
import { StatusBar, View } from 'react-native'
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context'
import { enableScreens } from 'react-native-screens'
import {
  buildComponentTheme,
  ComponentThemeContext,
  useThemeContext,
  withTheme,
  type Theme,
} from '@/theme'
import { OfflineBanner } from './OfflineBanner'
import { StartPage } from './StartPage'

enableScreens()

/** The permanent frame around the screens. */
const Container = ({ theme }: { theme: Theme }) => {
  const { isDark } = useThemeContext()
  const componentTheme = useMemo(() => buildComponentTheme(theme, isDark), [theme, isDark])
  return (
    <ComponentThemeContext.Provider value={componentTheme}>
      <SafeAreaProvider initialMetrics={initialWindowMetrics}>
        <View style={{ height: StatusBar.currentHeight }}>
          <StatusBar animated translucent showHideTransition="slide" />
        </View>
        <StartPage />
        <OfflineBanner />
      </SafeAreaProvider>
    </ComponentThemeContext.Provider>
  )
}

export const AppContainer = withTheme(memo(Container))
