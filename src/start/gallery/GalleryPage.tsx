import { useEffect, useMemo } from 'react'
import { ScrollView, StyleSheet, Switch, Text, View } from 'react-native'
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context'
import { getClientId } from '@/config/build'
import { SnackbarHost } from '@/shell/snackbar'
import { setClient, useQelDispatch } from '@/state'
import {
  buildComponentTheme,
  ComponentThemeContext,
  ThemeModes,
  useFonts,
  useRegisteredTheme,
  useThemeContext,
} from '@/theme'
import { sectionKey, sections } from './sections'

interface GalleryPageProps {
  /** Key of the one section to show, as the URL gives it; without it the page shows all. */
  section?: string
}

/** Shows all drawings and components of the design system in their states, for people to look at. */
export const GalleryPage = ({ section }: GalleryPageProps) => {
  const { isDark, setColorScheme } = useThemeContext()
  const theme = useRegisteredTheme()
  const componentTheme = useMemo(() => buildComponentTheme(theme, isDark), [theme, isDark])
  const { colors, fontColor } = componentTheme
  const areFontsLoaded = useFonts(theme)
  const shown = section ? sections.filter(each => sectionKey(each) === section) : sections

  // Some components show texts of the catalogue.
  const dispatch = useQelDispatch()
  useEffect(() => {
    dispatch(setClient({ clientId: getClientId() }))
  }, [dispatch])

  return (
    <ComponentThemeContext.Provider value={componentTheme}>
      <SafeAreaProvider initialMetrics={initialWindowMetrics}>
        <ScrollView
          style={{ backgroundColor: colors.white }}
          contentContainerStyle={styles.page}
          testID="gallery"
        >
          <View style={styles.mode}>
            <Switch
              value={isDark}
              onValueChange={value => setColorScheme(value ? ThemeModes.DARK : ThemeModes.LIGHT)}
              accessibilityLabel="Dark"
            />
            <Text style={{ color: fontColor.primary }}>Dark</Text>
          </View>
          {areFontsLoaded &&
            shown.map(each => (
              <View key={each.name} style={styles.section} testID="gallery-section">
                <Text style={[styles.heading, { color: fontColor.primary }]}>{each.name}</Text>
                {each.render()}
              </View>
            ))}
        </ScrollView>
        {areFontsLoaded && <SnackbarHost />}
      </SafeAreaProvider>
    </ComponentThemeContext.Provider>
  )
}

const styles = StyleSheet.create({
  page: { padding: 24, gap: 32 },
  mode: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  section: { gap: 16 },
  heading: { fontSize: 20, fontWeight: 'bold' },
})
