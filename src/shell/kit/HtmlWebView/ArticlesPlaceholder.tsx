import { StyleSheet, View } from 'react-native'
import { AnimatedGradient } from '@/design-system/vek-ui'
import { useTheme } from '@/theme'

/** Fading bars in place of the lines of a text while it loads. */
export const ArticlesPlaceholder = () => {
  const { colors } = useTheme()
  return (
    <View style={styles.column}>
      {[1, 2, 3, 4, 5, 6].map(line => (
        <View
          key={line}
          style={[styles.bar, { backgroundColor: colors.grey40, opacity: 1 / line }]}
        >
          <AnimatedGradient />
        </View>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  column: { gap: 15, paddingTop: 10 },
  bar: { borderRadius: 8, height: 15, overflow: 'hidden' },
})
