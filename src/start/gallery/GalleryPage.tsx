import { useMemo, useState } from 'react'
import { ScrollView, StyleSheet, Switch, Text, View } from 'react-native'
import {
  buildComponentTheme,
  ComponentThemeContext,
  getTheme,
  registerTheme,
  ThemeContext,
  type EditionTheme,
} from '@/theme'
import { sectionKey, sections } from './sections'

interface GalleryPageProps {
  /** Key of the one section to show, as the address gives it; without it the page shows all. */
  section?: string
}

/** All drawings and pieces of the design system in their states, for people to look at. */
export const GalleryPage = ({ section }: GalleryPageProps) => {
  const [isDark, setIsDark] = useState(false)
  const theme = useMemo(() => {
    registerTheme(galleryTheme, isDark)
    return buildComponentTheme(getTheme(), isDark)
  }, [isDark])
  const mode = useMemo(() => ({ isDark, setColorScheme: () => {} }), [isDark])
  const shown = section ? sections.filter(each => sectionKey(each) === section) : sections

  return (
    <ThemeContext.Provider value={mode}>
      <ComponentThemeContext.Provider value={theme}>
        <ScrollView
          style={{ backgroundColor: theme.colors.white }}
          contentContainerStyle={styles.page}
          testID="gallery"
        >
          <View style={styles.mode}>
            <Switch value={isDark} onValueChange={setIsDark} accessibilityLabel="Dark" />
            <Text style={{ color: theme.fontColor.primary }}>Dark</Text>
          </View>
          {shown.map(each => (
            <View key={each.name} style={styles.section}>
              <Text style={[styles.heading, { color: theme.fontColor.primary }]}>{each.name}</Text>
              {each.render()}
            </View>
          ))}
        </ScrollView>
      </ComponentThemeContext.Provider>
    </ThemeContext.Provider>
  )
}

const galleryTheme: EditionTheme = () => ({ colors: { primary: '#1278A7', secondary: '#FFC72F' } })

const styles = StyleSheet.create({
  page: { padding: 24, gap: 32 },
  mode: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  section: { gap: 16 },
  heading: { fontSize: 20, fontWeight: 'bold' },
})
