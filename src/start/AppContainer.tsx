import { memo, useMemo } from 'react'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { enableScreens } from 'react-native-screens'
import { ContextsProvider, type EditionAssets, type EditionContexts } from '@/shell/contexts'
import { ErrorBoundary } from '@/shell/errors'
import { AppNavigationContainer } from '@/shell/navigation/AppNavigationContainer'
import { SnackbarHost } from '@/shell/snackbar'
import { StatusBarArea } from '@/shell/theme'
import {
  buildComponentTheme,
  ComponentThemeContext,
  useFonts,
  useThemeContext,
  withTheme,
  type Theme,
} from '@/theme'
import { OfflineBanner } from './OfflineBanner'

enableScreens()

interface ContainerProps {
  assets: EditionAssets
  defaultContexts: EditionContexts
  theme: Theme
}

/** The permanent frame around the screens. */
const Container = ({ assets, defaultContexts, theme }: ContainerProps) => {
  const { isDark } = useThemeContext()
  const componentTheme = useMemo(() => buildComponentTheme(theme, isDark), [theme, isDark])
  const areFontsLoaded = useFonts(theme)
  return (
    <ContextsProvider assets={assets} defaultContexts={defaultContexts}>
      <ComponentThemeContext.Provider value={componentTheme}>
        <StatusBarArea />
        {/* Measures the room that is left: on Android the status bar is dealt with already. */}
        <SafeAreaProvider>
          <ErrorBoundary>
            <AppNavigationContainer areFontsLoaded={areFontsLoaded} />
          </ErrorBoundary>
          {/* From the start: it has to know whether the device is online before it may show. */}
          <OfflineBanner />
          {areFontsLoaded && <SnackbarHost />}
        </SafeAreaProvider>
      </ComponentThemeContext.Provider>
    </ContextsProvider>
  )
}

export const AppContainer = withTheme(memo(Container))
