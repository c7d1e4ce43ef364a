import { useState, type ReactNode } from 'react'
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native'
import { getBuildValue } from '@/config/build'

/**
 * A section of the component gallery, which opens with `?gallery` in the URL of a development or
 * test build. A file `*.gallery.tsx` beside the code exports a list of sections as `sections`, and
 * the gallery finds the file by its name. Only such files may import this module.
 */
export interface GallerySection {
  /**
   * The heading. It also gives the section's URL, in lower case and with dashes: "Sport drawings"
   * opens at `?gallery=sport-drawings`.
   */
  name: string
  render: () => ReactNode
}

/** Returns the URL of a sample picture. */
export const samplePicture = (name: string) => `${getBuildValue('ASSETS_URL')}/samples/${name}.png`

/** Returns a URL without a picture behind it. */
export const missingPicture = () => `${getBuildValue('ASSETS_URL')}/samples/missing`

/** Shows examples side by side, and wraps them at the edge of the page. */
export const Shelf = ({ children }: { children: ReactNode }) => (
  <View style={styles.shelf}>{children}</View>
)

interface ExampleProps {
  name: string
  /** For components that fill the width of their parent. */
  width?: number
  /** For components that fill the height of their parent too. */
  height?: number
  /** The background, for components that need one, such as white icons. */
  ground?: string
  children: ReactNode
}

/** Shows an example above its name. The thin outline marks the size of the component. */
export const Example = ({ name, width, height, ground, children }: ExampleProps) => (
  <View style={styles.example}>
    <View style={[styles.box, { width, height, backgroundColor: ground }]}>{children}</View>
    <Text style={styles.name}>{name}</Text>
  </View>
)

interface DrawingExampleProps {
  name: string
  ground?: string
  children: ReactNode
}

/** A drawing at its usual size and three times as large, or as large as the page allows. */
export const DrawingExample = ({ name, ground, children }: DrawingExampleProps) => {
  const [size, setSize] = useState({ width: 0, height: 0 })
  const room = useWindowDimensions().width - 2 * PAGE_MARGIN
  const scale = Math.min(3, room / size.width)
  return (
    <View style={styles.example} testID={`drawing-${name}`}>
      <View style={styles.sizes}>
        <View
          style={[styles.box, { backgroundColor: ground }]}
          onLayout={({ nativeEvent: { layout } }) =>
            setSize({ width: layout.width, height: layout.height })
          }
        >
          {children}
        </View>
        <View
          style={[
            styles.box,
            { backgroundColor: ground, width: scale * size.width, height: scale * size.height },
          ]}
        >
          <View style={[size, { transform: [{ scale }], transformOrigin: 'top left' }]}>
            {children}
          </View>
        </View>
      </View>
      <Text style={styles.name}>{name}</Text>
    </View>
  )
}

// This grey is readable in light and dark mode, so the frame around the examples needs no theme.
const frameColor = '#808080'

const PAGE_MARGIN = 24

const styles = StyleSheet.create({
  shelf: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-end', gap: 24 },
  example: { alignItems: 'flex-start', gap: 6, maxWidth: '100%' },
  sizes: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-end', gap: 12 },
  box: {
    maxWidth: '100%',
    outlineWidth: 1,
    outlineStyle: 'solid',
    outlineColor: `${frameColor}66`,
  },
  name: { fontSize: 11, color: frameColor },
})
