import { processColor } from 'react-native'
import { contrastOf, getLightTheme, type Theme } from '@/theme'
import { DARK_EDGE, prepend, replaceDeclarations } from './declarations'

/**
 * Returns a text from an editor with the theme that its page needs. In dark mode, a text with colours for
 * a white page stands on a white sheet.
 */
export const suitColors = (content: string, theme: Theme) => {
  const lightTheme = getLightTheme()
  const isDark = theme.colors.white !== lightTheme.colors.white
  if (!isDark) return { content: mendForWhitePage(content), theme }
  if (!needsWhitePage(content, theme)) return { content, theme }
  return { content: sheetStyle + mendForWhitePage(content), theme: lightTheme }
}

/** The edge keeps dark text readable on a dark ground of the editor's, and cannot be seen elsewhere. */
const sheetStyle = `<style>
body { background: #fff; margin: 0; padding: 12px; text-shadow: 0 0 2px #fff, 0 0 2px #fff, 0 0 2px #fff; }
svg { text-shadow: none; }
</style>`

/** Returns whether an editor has set colours that need a white page: a dark text, or a light ground. */
const needsWhitePage = (content: string, { colors, fontColor }: Theme): boolean => {
  const markup = content.match(/<style[\s\S]*?<\/style>|<[^<>]+>/gi)?.join('') ?? ''
  const hasUnreadable = (declarations: RegExp, other: string) =>
    Array.from(markup.matchAll(declarations)).some(([, value]) =>
      colorsIn(value!).some(color => contrastOf(color, other) < 2.5),
    )
  return hasUnreadable(TEXT_COLORS, colors.white) || hasUnreadable(GROUNDS, fontColor.primary)
}

/**
 * Gives text that hardly shows on a white page a dark edge, and darker text within it none. The phone can
 * be in dark mode all the same, for which some editors set colours of their own.
 */
const mendForWhitePage = (content: string): string => {
  const attributes = Array.from(
    content.matchAll(/<[^<>]+\scolor\s*=\s*["']?([^"'\s>]+)/gi),
    ([, color]) => `:where([color="${color}"]){${getEdge(color!)}}`,
  )
  const mended = replaceDeclarations(content, block => {
    // A title that is filled with its ground would show the edge alone.
    const isFilled = block.includes('text-fill')
    const color = isFilled ? 'transparent' : Array.from(block.matchAll(TEXT_COLORS)).at(-1)?.[1]
    return color ? prepend(block, getEdge(color)) : block
  })
  const page = `<style>${Array.from(new Set(attributes)).join('')}</style>${mended}`
  return page.replace(/prefers-color-scheme\s*:\s*dark/gi, 'max-width: 0')
}

const getEdge = (value: string) => {
  const [color] = colorsIn(value)
  if (color && contrastOf(color, 'white') < 1.5) return DARK_EDGE
  return `text-shadow:${value.includes('inherit') ? 'inherit' : 'none'}`
}

// These match CSS declarations and HTML attributes.
const TEXT_COLORS = /[\s;"'{]color\s*[:=]\s*["']?([^;"'}>]+)/gi
const GROUNDS = /[\s;"'{](?:bgcolor|background(?:-color|-image)?)\s*[:=]\s*["']?([^;"'}>]+)/gi

/** Returns the colours in a CSS value, but for transparent ones. Office programs call black "windowtext". */
const colorsIn = (value: string) => {
  const css = value.toLowerCase().replaceAll('windowtext', 'black')
  const names = css.match(/url\([^)]*\)|#[\da-f]+|(?:rgb|hsl)a?\([^)]*\)|[a-z]+/g) ?? []
  // Browsers know more ways to write the transparency than React Native.
  const solid = names.map(name => name.replace(/\s*\/.*/, ')'))
  return solid.filter(name => Number(processColor(name) ?? 0) >>> 24 > 0)
}
