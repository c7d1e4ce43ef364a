/**
 * Lets what an editor has written for a wide page fit on a phone. Stands between the application's own
 * style sheet and the content. Its rules are as weak as a tag's name, so that any rule of the editor's
 * wins.
 */
export const fitStyle = `<style>
/* The page is as high as its content. One as high as its window would grow with it. */
html, body { height: auto !important; max-height: none !important; min-height: 0 !important; }
/* During a transition, the page's script would read the old colours and sizes. */
:root.still * { transition: none !important; }
body { overflow-wrap: break-word; }
:where(img, video, iframe, object, embed, canvas, figure, span, .wp-caption) { max-width: 100%; }
:where(img) { object-fit: contain; }
:where(img[width], video) { height: auto; }
figure { margin-left: 0; margin-right: 0; }
/* The track of a slider is several times as wide as its box. */
figure:where(:has(img ~ img)) { max-width: none; }
pre { white-space: pre-wrap; }
mark, svg { text-shadow: none; }
/* The ground of a link is behind the blocks in it. */
a:where(:has(div, p, h1, h2, h3, h4, h5, h6, figure, table)) { display: block; }

/* With a limit in percent, a drawing can vanish beside a text. */
svg { max-width: 100vw; }
svg:where(:not([fill])) { fill: currentColor; }
/* Icons get their size from a style sheet that does not come with the text. */
svg:where([aria-hidden="true"][viewBox]:not([width])):where(
  [data-icon], [class*="icon" i], [class*="icon" i] > *, a > *, button > *, i > *, span > *,
  [viewBox$=" 16 16"], [viewBox$=" 20 20"], [viewBox$=" 24 24"], [viewBox$=" 32 32"]
) {
  flex-shrink: 0;
  width: 1em;
}

/* WordPress sends cover blocks without their style sheet. */
.wp-block-cover {
  align-items: center;
  display: flex;
  justify-content: center;
  min-height: 430px;
  position: relative;
}
.wp-block-cover, .wp-block-cover__image-background { background-position: center; background-size: cover; }
.wp-block-cover:where(:not(.is-light)) { color: #fff; text-shadow: 0 0 1px #000, 0 0 1px #000; }
.wp-block-cover:where(.is-light) { color: #000; text-shadow: 0 0 1px #fff, 0 0 1px #fff; }
.wp-block-cover__image-background, .wp-block-cover__video-background {
  height: 100%;
  inset: 0;
  margin: 0;
  object-fit: cover;
  position: absolute;
  width: 100%;
}
/* The colour between the photo and the text. */
.wp-block-cover__background { background-color: #000; inset: 0; opacity: 0.5; position: absolute; z-index: 1; }
.wp-block-cover__background:where(.is-light > *) { background-color: #fff; }
.wp-block-cover__background:where(.has-background-dim-100) { opacity: 1; }
.wp-block-cover__background:where(.has-background-dim-0) { opacity: 0; }
.wp-block-cover__inner-container { min-width: 0; padding: 16px; position: relative; z-index: 1; }
h1:where(.wp-block-cover *) { color: inherit; text-shadow: inherit; }
</style>`
