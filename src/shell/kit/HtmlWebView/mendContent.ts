import { DARK_EDGE, prepend, replaceDeclarations } from './declarations'

/**
 * Lets what an editor has written for a wide page fit on a phone. This style sheet stands in front of
 * all others. Each rule is as weak as a tag's name, so that any rule of the editor's wins. With a limit
 * in percent, an icon can vanish beside a text. Three pictures side by side share the width, see `--least`.
 */
export const fitStyle = `<style>
img, video, iframe, object, embed, canvas, figure, table { max-width: 100%; }
svg { max-width: 100vw; }
div:where(.wp-caption) { max-width: 100%; }
img:where([width]), video { height: auto; }
figure { margin-left: 0; margin-right: 0; }
pre { white-space: pre-wrap; }
:has(> :first-child > img):has(> :nth-child(2) > img):has(> :nth-child(3) > img) { --least: 0px; }
</style>`

/** WordPress sends cover blocks without their style sheet. Stands after the application's own. */
export const coverStyle = `<style>
.wp-block-cover {
  align-items: center;
  color: #fff;
  display: flex;
  justify-content: center;
  min-height: 430px;
  position: relative;
  ${DARK_EDGE};
}
.wp-block-cover__image-background, .wp-block-cover__video-background {
  height: 100%;
  left: 0;
  margin: 0;
  object-fit: cover;
  position: absolute;
  top: 0;
  width: 100%;
}
.wp-block-cover__inner-container { padding: 16px; position: relative; }
h1:where(.wp-block-cover *) { color: inherit; text-shadow: inherit; }
</style>`

/**
 * Loads files by `https:`, since phones refuse `http:`, but for those of the machine itself. Replaces
 * `vh` by a share of the window, since the page is as high as its content, and would grow with itself.
 */
export const mendMarkup = (content: string, windowHeight: number): string => {
  // A picture within the text itself, as a `data:` URL, can contain the names of XML namespaces.
  const loadable = content.replace(FILES, file =>
    file.includes('data:') ? file : file.replace(HTTP, 'https://'),
  )
  const steady = replaceDeclarations(loadable, block => {
    const inPixels = block.replace(
      /([\s:(,*]-?)([\d.]+)[dls]?vh\b/gi,
      (_, before: string, share) => `${before}${(Number(share) * windowHeight) / 100}px`,
    )
    return TRACK.test(block) ? prepend(inPixels, 'max-width:none') : inPixels
  })
  return steady.replace(PICTURES, part => replaceDeclarations(part, mendPicture))
}

/**
 * Small pictures fit on every phone, and would vanish beside a text like icons. What lies over the edges
 * of its box is cropped on purpose. Other pictures keep their shape when they have to shrink, and a text
 * beside them in a table or a column leaves them 40% of the window.
 */
const mendPicture = (block: string) => {
  const width = getPixels(block, 'width')
  const height = getPixels(block, 'height')
  const isSmall = width ? width < 200 : height < 100 && /[\s;"'{]width\s*:\s*auto/i.test(block)
  const isMoved = /position\s*:\s*absolute|[\s:(]-\.?\d/i.test(block)
  const isCropped = isMoved && /[\s;"'{]width\s*:\s*(?:\d|calc)/i.test(block)
  if (isSmall || isCropped) return prepend(block, 'max-width:none')
  if (!width || block.startsWith('{')) return block
  const size = `aspect-ratio:${width}/${height};max-height:${height}px`
  const shaped = height ? block.replace(/([\s;"'])height\s*:\s*[\d.]+\w+/i, `$1${size}`) : block
  return prepend(shaped, `flex-shrink:0;min-width:min(${width}px,var(--least,40vw))`)
}

/** Returns NaN for a length without a fixed size, such as a share. */
const getPixels = (block: string, property: string) => {
  const length = new RegExp(`[\\s;"'{]${property}\\s*:\\s*([\\d.]+)(px|pt|in|cm|mm)`, 'i')
  const [, count, unit = ''] = length.exec(block) ?? []
  return Math.round(Number(count) * (PIXELS[unit.toLowerCase()] ?? NaN))
}

/** Office programs write the sizes of pictures in units of paper. */
const PIXELS: Record<string, number> = { px: 1, pt: 4 / 3, in: 96, cm: 96 / 2.54, mm: 9.6 / 2.54 }

const FILES = /\s(?:src|srcset|poster)\s*=\s*(?:"[^"]*"|'[^']*'|[^\s>]+)|url\([^)]*\)/gi
const HTTP = /http:\/\/(?!localhost\b|127\.)/gi
/** Rules can be for pictures, too. */
const PICTURES = /<img\s[^<>]+>|<style[\s\S]*?<\/style>/gi
/** The track of a slider is several times as wide as its box. */
const TRACK = /[\s;"'{]width\s*:\s*(?:[2-9]|\d\d)\d\d(?:\.\d+)?%/i
