import { useState } from 'react'
import { ScrollView, StyleSheet, Switch, Text, View } from 'react-native'

import { sectionKey, sections } from './sections'

interface GalleryPageProps {
  /** Key of the one section to show, as the address gives it; without it the page shows all. */
  section?: string
}

/** All drawings and pieces of the design system in their states, for people to look at. */
export const GalleryPage = ({ section }: GalleryPageProps) => {
  const [isDark, setIsDark] = useState(false)
  const shown = section ? sections.filter(each => sectionKey(each) === section) : sections

  return (
    <ScrollView
      style={isDark ? styles.dark : styles.light}
      contentContainerStyle={styles.page}
      testID="gallery"
    >
      <View style={styles.mode}>
        <Switch value={isDark} onValueChange={setIsDark} accessibilityLabel="Dark" />
        <Text style={styles.text}>Dark</Text>
      </View>
      {shown.map(each => (
        <View key={each.name} style={styles.section}>
          <Text style={styles.heading}>{each.name}</Text>
          {each.render()}
        </View>
      ))}
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  light: { backgroundColor: '#ffffff' },
  dark: { backgroundColor: '#1c1e21' },
  page: { padding: 24, gap: 32 },
  mode: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  section: { gap: 16 },
  heading: { fontSize: 20, fontWeight: 'bold', color: '#808080' },
  text: { color: '#808080' },
})
