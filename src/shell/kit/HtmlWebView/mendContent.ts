import { DARK_EDGE, prepend, replaceDeclarations } from './declarations'

/**
 * Lets what an editor has written for a wide page fit on a phone. This style sheet stands in front of
 * all others. Each rule is as weak as a tag's name, so that any rule of the editor's wins.
 */
export const fitStyle = `<style>
body { overflow-wrap: break-word; }
img, video, iframe, svg, canvas, figure, table { max-width: 100%; }
div:where(.wp-caption) { max-width: 100%; }
img:where([width]), video { height: auto; }
figure { margin-left: 0; margin-right: 0; }
pre { white-space: pre-wrap; }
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
h1:where(.wp-block-cover *), p:where(.wp-block-cover *) { color: inherit; text-shadow: inherit; }
</style>`

/**
 * Loads files by `https:`, since phones refuse `http:`, but for those of the machine itself. Replaces
 * `vh` by a share of the window, since the page is as high as its content, and would grow with itself.
 * Pictures with a fixed size keep their shape when they have to shrink.
 */
export const mendMarkup = (content: string, windowHeight: number): string =>
  replaceDeclarations(
    // A picture within the text itself, as a `data:` URL, can contain the names of XML namespaces.
    content.replace(FILES, file =>
      file.includes('data:') ? file : file.replace(HTTP, 'https://'),
    ),
    block => {
      // What lies in a smaller box, which crops it, may be wider than that box.
      const isCropped = /position\s*:\s*absolute/i.test(block) && WIDTH.test(block)
      return (isCropped ? prepend(block, 'max-width:none') : block).replace(
        /([\s:(,]-?)([\d.]+)[dls]?vh\b/gi,
        (_, before: string, share) => `${before}${(Number(share) * windowHeight) / 100}px`,
      )
    },
  ).replace(/<img\s[^>]+>/gi, picture => replaceDeclarations(picture, keepShape))

const keepShape = (block: string) => {
  const width = WIDTH.exec(block)?.[1]
  const shape = `$1aspect-ratio:${width}/$2;max-height:$2px`
  return width ? block.replace(/([\s;"'])height\s*:\s*([\d.]+)px/i, shape) : block
}

const FILES = /\s(?:src|srcset|poster)\s*=\s*(?:"[^"]*"|'[^']*'|[^\s>]+)|url\([^)]*\)/gi
const HTTP = /http:\/\/(?!localhost\b|127\.)/gi
const WIDTH = /[\s;"'{]width\s*:\s*(?:([\d.]+)px)?/i
