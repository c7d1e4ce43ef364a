import type { Theme } from '@/theme'
import { coverStyle, fitStyle, mendMarkup } from './mendContent'

export interface WebFont {
  /** The name of the font in the page's CSS. */
  family: string
  format: 'opentype' | 'truetype'
  faces: { weight: number; address: string }[]
}

interface PageParts {
  content: string
  htmlStyle: string
  theme: Theme
  font: WebFont
  windowHeight: number
}

/** Returns an HTML page for a piece of HTML, in the font and the colours of the edition. */
export const buildPage = ({ content, htmlStyle, theme, font, windowHeight }: PageParts): string => {
  const { colors, fontColor } = theme
  const faces = font.faces.map(
    ({ weight, address }) => `@font-face {
  font-family: "${font.family}";
  font-weight: ${weight};
  src: url("${address}") format("${font.format}");
}`,
  )
  return [
    fitStyle,
    `<style>${faces.join('\n')}</style>`,
    htmlStyle
      .replace(/#1e1e1c|#000000/g, fontColor.primary)
      .replaceAll('#f5f5f5', colors.grey40)
      .replaceAll('#ff0000', colors.primary),
    coverStyle,
    mendMarkup(content, windowHeight),
    `<style>a { color: var(--link, ${colors.primary}); text-shadow: var(--edge, none); }</style>`,
    `<style>body { font-family: "${font.family}"; }</style>`,
  ].join('\n')
}
