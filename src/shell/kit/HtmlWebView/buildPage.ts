import type { Theme } from '@/theme'
import { fitStyle } from './fitStyle'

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
  /** In dark mode, a text with colours for a white page stands on a white sheet. */
  lightTheme: Theme
  font: WebFont
}

/** Returns an HTML page for a piece of HTML, in the font and the colours of the edition. */
export const buildPage = ({ content, htmlStyle, theme, lightTheme, font }: PageParts): string => {
  const faces = font.faces.map(
    ({ weight, address }) => `@font-face {
  font-family: "${font.family}"; font-weight: ${weight}; src: url("${address}") format("${font.format}");
}`,
  )
  return [
    // Phones refuse files by `http:`. Safari would also ask the machine itself by `https:`.
    content.includes('http://localhost')
      ? ''
      : '<meta http-equiv="Content-Security-Policy" content="upgrade-insecure-requests">',
    `<style>
:root { ${getColors(theme)} color-scheme: light !important; }
:root.sheet { ${getColors(lightTheme)} background: #fff; }
:root.sheet body { box-sizing: border-box; margin: 0; padding: 12px; }
${faces.join('\n')}
</style>`,
    htmlStyle
      .replace(/#1e1e1c|#000000/g, 'var(--page-text)')
      .replaceAll('#f5f5f5', 'var(--page-line)')
      .replaceAll('#ff0000', 'var(--page-primary)'),
    fitStyle,
    content,
    `<style>a { color: var(--page-primary); } body { font-family: "${font.family}"; }</style>`,
  ].join('\n')
}

/** The variables have names that no editor uses. */
const getColors = ({ colors, fontColor }: Theme) => `
  --page-ground: ${colors.white};
  --page-line: ${colors.grey40};
  --page-primary: ${colors.primary};
  --page-text: ${fontColor.primary};
`
