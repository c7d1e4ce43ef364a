import { memo, useMemo } from 'react'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { enableScreens } from 'react-native-screens'
import { isAndroid } from '@/config/platform'
import { ContextsProvider, type EditionAssets, type EditionContexts } from '@/shell/contexts'
import { ErrorBoundary } from '@/shell/errors'
import { AppNavigationContainer } from '@/shell/navigation/AppNavigationContainer'
import { SnackbarHost } from '@/shell/snackbar'
import { StatusBarArea } from '@/shell/theme'
import { KeyboardRoom } from '@/shell/ui'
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
        {/* On iOS, screens with text fields make room for the keyboard themselves. */}
        <KeyboardRoom enabled={isAndroid} style={{ flex: 1 }}>
          {/* Below `StatusBarArea`, so that its insets leave out the status bar on Android. */}
          <SafeAreaProvider>
            <ErrorBoundary>
              <AppNavigationContainer areFontsLoaded={areFontsLoaded} />
            </ErrorBoundary>
            {/* Mounted from the start, so that it knows the connection by the time it can show. */}
            <OfflineBanner />
            {areFontsLoaded && <SnackbarHost />}
          </SafeAreaProvider>
        </KeyboardRoom>
      </ComponentThemeContext.Provider>
    </ContextsProvider>
  )
}

export const AppContainer = withTheme(memo(Container))
