import { takeFilesOut } from '@/engine/utils/embeddedFiles'
import { DARK_EDGE, prepend, replaceDeclarations } from './declarations'

/**
 * Lets what an editor has written for a wide page fit on a phone. This style sheet stands in front of
 * all others. Each rule is as weak as a tag's name, so that any rule of the editor's wins. With a limit
 * in percent, a drawing can vanish beside a text. Very thin pictures are dots that are stretched to lines.
 */
export const fitStyle = `<style>
img, video, iframe, object, embed, canvas, figure, table, span { max-width: 100%; }
svg { max-width: 100vw; }
div:where(.wp-caption) { max-width: 100%; }
img:where([width]:not([width="1"], [height="1"], [height="2"], [height="3"], [height="4"])), video {
  height: auto;
}
figure { margin-left: 0; margin-right: 0; }
pre { white-space: pre-wrap; }
mark, svg { text-shadow: none; }
</style>`

/** WordPress sends cover blocks without their style sheet. Stands after the application's own. */
export const coverStyle = `<style>
.wp-block-cover {
  align-items: center;
  display: flex;
  justify-content: center;
  min-height: 430px;
  position: relative;
}
.wp-block-cover:where(:not(.is-light)) { color: #fff; ${DARK_EDGE}; }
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
 * The units of paper, which office programs use, become pixels.
 */
export const mendMarkup = (content: string, windowHeight: number): string => {
  const { text, putFilesBack } = takeFilesOut(content)
  const loadable = text.replace(FILES, file => file.replace(HTTP, 'https://'))
  const pixels: Record<string, number> = { ...PIXELS, vh: windowHeight / 100 }
  const steady = replaceDeclarations(loadable, block => {
    const inPixels = block.replace(LENGTHS, (_, before: string, count: string, unit: string) => {
      const length = Number(count) * pixels[unit.toLowerCase()]!
      return `${before}${Math.round(length * 100) / 100}px`
    })
    return TRACK.test(block) ? prepend(inPixels, 'max-width:none') : inPixels
  })
  const mended = steady.replace(PICTURES, part => {
    const attribute = Number(/\swidth\s*=\s*["']?(\d+)/i.exec(part)?.[1])
    return replaceDeclarations(part, block => mendPicture(block, attribute))
  })
  return putFilesBack(mended)
}

/**
 * What lies over the edges of its box is cropped on purpose. Other pictures keep their shape when they
 * have to shrink.
 */
const mendPicture = (block: string, attribute: number) => {
  const width = getPixels(block, 'width')
  const isLow = getPixels(block, 'height') < 100 && /[\s;"'{]width\s*:\s*auto/i.test(block)
  const isMoved = /position\s*:\s*absolute|[\s:(]-\.?\d/i.test(block)
  const isCropped = isMoved && /[\s;"'{]width\s*:\s*(?:\d|calc)/i.test(block)
  const isRule = block.startsWith('{')
  if (isLow || isCropped || (isRule && width < 200)) return prepend(block, 'max-width:none')
  if (isRule) return block
  // A limit that is not below the picture's own width would let it be wider than the page.
  const isLoose = getPixels(block, 'max-width') >= (width || attribute)
  const limited = isLoose
    ? block.replace(/max-width\s*:\s*([\d.]+px)/i, 'max-width:min($1,100%)')
    : block
  if (!width) return limited
  return limited.replace(
    /([\s;"'])height\s*:\s*([\d.]+)px/i,
    `$1aspect-ratio:${width}/$2;max-height:$2px`,
  )
}

/** Returns NaN for a length in another unit. */
const getPixels = (block: string, property: string) =>
  Number(new RegExp(`[\\s;"'{]${property}\\s*:\\s*([\\d.]+)px`, 'i').exec(block)?.[1])

const PIXELS = { cm: 96 / 2.54, in: 96, mm: 9.6 / 2.54, pt: 96 / 72 }
const LENGTHS = /([\s:(,*]-?)([\d.]+)(?:[dls]?(?=vh))?(vh|cm|in|mm|pt)\b/gi
const FILES = /\s(?:src|srcset|poster)\s*=\s*(?:"[^"]*"|'[^']*'|[^\s>]+)|url\([^()]*/gi
const HTTP = /http:\/\/(?!localhost\b|127\.)/gi
/** Rules can be for pictures, too. */
const PICTURES = /<img\s[^<>]+>|<style[\s\S]*?<\/style>/gi
/** The track of a slider is several times as wide as its box. */
const TRACK = /[\s;"'{]width\s*:\s*(?:[2-9]|\d\d)\d\d(?:\.\d+)?%/i
