import FontAwesome from '@expo/vector-icons/FontAwesome'
import { isLoaded } from 'expo-font'
import { useEffect, useState } from 'react'

type GlyphName = keyof typeof FontAwesome.glyphMap

export const isGlyph = (name?: string): name is GlyphName =>
  Object.hasOwn(FontAwesome.glyphMap, name ?? '')

/** Clients can configure any glyph of this font, which is loaded when the first one renders. */
export const Glyph = ({ color, name }: { color: string; name: GlyphName }) => {
  const [hasFont, setHasFont] = useState(() => isLoaded(FontAwesome.getFontFamily()))
  useEffect(() => {
    if (hasFont) return
    // The component would also load the font itself, but leaves a failure unhandled.
    FontAwesome.loadFont().then(
      () => setHasFont(true),
      (error: unknown) => console.warn('The icon font did not load', error),
    )
  }, [hasFont])
  return hasFont ? <FontAwesome color={color} name={name} size={24} /> : null
}
