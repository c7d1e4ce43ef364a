import { processColor } from 'react-native'
import { weakMapMemoize } from 'reselect'
import { takeFilesOut } from '@/engine/utils/embeddedFiles'
import { contrastOf, getLightTheme, type Theme } from '@/theme'
import { DARK_EDGE, prepend, readVariables, replaceDeclarations } from './declarations'

/**
 * Returns a text from an editor with the theme that its page needs. In dark mode, a text with colours for
 * a white page stands on a white sheet.
 */
export const suitColors = (html: string, theme: Theme) => {
  const lightTheme = getLightTheme()
  const isDark = theme.colors.white !== lightTheme.colors.white
  const { text, putFilesBack } = takeFilesOut(html)
  const fillIn = readVariables(text)
  const content = mendButtons(text, fillIn)
  const colors = readColors(content, fillIn)
  if (isDark && !needsWhitePage(colors, theme)) return { content: putFilesBack(content), theme }
  const styles = (isDark ? sheetStyle : '') + (hasDarkGround(colors) ? edgeStyle : '')
  const mended = styles + mendForWhitePage(content, fillIn)
  return { content: putFilesBack(mended), theme: lightTheme }
}

const sheetStyle = '<style>body { background: #fff; margin: 0; padding: 12px; }</style>'

/**
 * Keeps the page's own text, links and headings readable on a dark ground of the editor's. Bold letters
 * would get thinner by it, so it is only for pages with such a ground.
 */
const edgeStyle = `<style>
:root { --edge: 0 0 2px #fff, 0 0 2px #fff, 0 0 2px #fff; text-shadow: var(--edge); }
</style>`

/**
 * WordPress's buttons have white titles, but it sends them without their style sheet. As links, they would
 * have the edition's colour, which can be that of their ground.
 */
const mendButtons = (content: string, fillIn: FillIn) =>
  content.replace(/<[^<>]*\bwp-block-button__link\b[^<>]*>/gi, button => {
    const { texts, grounds } = readColors(button, fillIn)
    const hasPaleGround = grounds.flatMap(value => colorsIn(value, 'white')).every(isPale)
    if (texts.length || hasPaleGround || !button.includes('has-background')) return button
    const title = `--link:#fff;${DARK_EDGE.replace('text-shadow', '--edge')}`
    return replaceDeclarations(button, block => prepend(block, title))
  })

/** Returns the values that an editor has set as colours of texts and of their grounds. */
const readColors = (content: string, fillIn: FillIn) => {
  const markup = content.match(/<style[\s\S]*?<\/style>|<[^<>]+>/gi)?.join('') ?? ''
  const read = (declarations: RegExp) =>
    Array.from(new Set(Array.from(markup.matchAll(declarations), ([, value]) => fillIn(value!))))
  return {
    // Office programs call black "windowtext".
    texts: read(TEXT_COLORS).map(value => value.replace(/initial|windowtext/i, 'black')),
    grounds: read(GROUNDS),
  }
}

type EditorsColors = ReturnType<typeof readColors>
type FillIn = ReturnType<typeof readVariables>

/** Returns whether an editor has set colours that need a white page: a dark text, or a light ground. */
const needsWhitePage = ({ texts, grounds }: EditorsColors, { colors, fontColor }: Theme) => {
  const isUnreadableOn = (other: string) => (color: string) => contrastOf(color, other) < 2.5
  return (
    texts.flatMap(value => colorsIn(value, 'black')).some(isUnreadableOn(colors.white)) ||
    grounds.flatMap(value => colorsIn(value, 'white')).some(isUnreadableOn(fontColor.primary))
  )
}

const hasDarkGround = ({ grounds }: EditorsColors) =>
  grounds.some(
    value =>
      /url\(|gradient/i.test(value) ||
      colorsIn(value, 'black').some(color => contrastOf(color, 'white') > 2),
  )

/**
 * Gives text that hardly shows on a white page a dark edge, and darker text within it none. The phone can
 * be in dark mode all the same, for which some editors set colours of their own.
 */
const mendForWhitePage = (content: string, fillIn: FillIn): string => {
  const attributes = Array.from(
    content.matchAll(/<[^<>]+\scolor\s*=\s*["']?([^"'\s>]+)/gi),
    ([, color]) => `:where([color="${color}"]){${getEdge(color!)}}`,
  )
  const readEdge = weakMapMemoize((color: string) => getEdge(fillIn(color)))
  const mended = replaceDeclarations(content, block => {
    // A title that is filled with its ground would show the edges alone.
    if (block.includes('text-fill')) return prepend(block, 'text-shadow:none;--edge:none')
    const color = Array.from(block.matchAll(TEXT_COLORS)).at(-1)?.[1]
    return color ? prepend(block, readEdge(color)) : block
  })
  const page = `<style>:root{color-scheme:light!important}${Array.from(new Set(attributes)).join('')}</style>${mended}`
  return page.replace(/prefers-color-scheme\s*:\s*dark/gi, 'max-width: 0')
}

const getEdge = (value: string) => {
  const colors = colorsIn(value, 'black')
  if (colors.length > 0 && colors.every(isPale)) return DARK_EDGE
  return `text-shadow:${value.includes('inherit') ? 'inherit' : 'none'}`
}

const isPale = (color: string) => contrastOf(color, 'white') < 1.95

// These match CSS declarations and HTML attributes.
const TEXT_COLORS = /[\s;"'{]color\s*[:=]\s*["']?([^;"'}>]+)/gi
const GROUNDS = /[\s;"'{](?:bgcolor|background(?:-color|-image)?)\s*[:=]\s*["']?([^;"'}>]+)/gi

/**
 * Returns the colours in a CSS value or an HTML attribute, but for nearly transparent ones. `unknown`
 * replaces those that React Native cannot read, such as `oklch()`.
 */
const colorsIn = (value: string, unknown: string) => {
  const css = value.toLowerCase().replaceAll('deg', '').replace(UNKNOWN_COLORS, `${unknown} (`)
  const names = css.match(/url\([^)]*|#?\b[\da-f]{6}\b|#[\da-f]+|(?:rgb|hsl)a?\([^()]*\)|\b[a-z]+/g)
  // Browsers know more ways to write a colour than React Native.
  const known = (names ?? []).map(name =>
    name.replace(/^[\da-f]{6}$/, '#$&').replace(/\s*\/.*/, ')'),
  )
  return known.filter(name => Number(processColor(name) ?? 0) >>> 24 > 63)
}

const UNKNOWN_COLORS = /\b(?:(?:ok)?l(?:ab|ch)|color(?:-mix)?)\(/g
