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
    `<style>a { color: ${colors.primary}; text-shadow: var(--edge, none); }</style>`,
    `<style>body { font-family: "${font.family}"; }</style>`,
  ].join('\n')
}

/**
 * Disables zoom, and reports the height of the page once its layout has settled and whenever it
 * changes later, so that pictures that load late are not cut off. A page that grows with its own
 * frame would grow for ever, so only the first few such changes are reported.
 */
export const pageScript = `(() => {
  const viewport = document.createElement('meta');
  viewport.name = 'viewport';
  viewport.content = 'width=device-width, initial-scale=1, maximum-scale=1, user-scalable=no';
  document.head.appendChild(viewport);

  const root = document.documentElement;
  let wasResized = false;
  let echoes = 0;
  addEventListener('resize', () => {
    wasResized = true;
    setTimeout(() => { wasResized = false; });
  });
  // An inline element has no width of its own.
  const boxOf = element =>
    element.clientWidth || element === root ? element : boxOf(element.parentElement);
  // Returns whether a text ends outside the page, its cell of a table, or a box that hides what is too wide.
  const isCutOff = (text, element) => {
    const { display, overflowX } = getComputedStyle(element);
    const { left, right } = element.getBoundingClientRect();
    const isEdge = element === root || display === 'table-cell' || overflowX === 'hidden';
    return (isEdge && (text.left < left - 1 || text.right > right + 1)) ||
      (element !== root && isCutOff(text, element.parentElement));
  };
  // Other words stay whole, such as those beside a picture. Each change costs a layout, so all texts are
  // measured first.
  const breakLongWords = () => {
    const texts = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
    const range = document.createRange();
    const tooLong = [];
    while (texts.nextNode()) {
      range.selectNode(texts.currentNode);
      const text = range.getBoundingClientRect();
      const box = boxOf(texts.currentNode.parentElement);
      if (text.width > box.offsetWidth + 1 && isCutOff(text, box)) tooLong.push(texts.currentNode);
    }
    tooLong.forEach(({ parentElement }) => { parentElement.style.overflowWrap = 'break-word'; });
  };
  const report = () => {
    const { body } = document;
    breakLongWords();
    // A phone's web view does not scroll, but its body can.
    if (root.scrollWidth > root.clientWidth) {
      root.style.overflowX = 'hidden';
      body.style.height = 'auto';
      body.style.overflowX = 'auto';
    }
    if (body.style.overflowX) {
      // A body that scrolls cuts off what hangs over its lower edge, so it gets that much padding.
      body.style.paddingBottom = '';
      const { paddingBottom } = getComputedStyle(body);
      const overhang = body.scrollHeight - body.clientHeight;
      body.style.paddingBottom = 'calc(' + paddingBottom + ' + ' + overhang + 'px)';
    }
    echoes = wasResized ? echoes + 1 : 0;
    if (echoes > 3) return;
    const height = Math.max(body.scrollHeight, root.offsetHeight);
    window.ReactNativeWebView.postMessage(String(height));
  };
  const canScroll = element =>
    element && (/auto|scroll/.test(getComputedStyle(element).overflowX) || canScroll(element.parentElement));
  const letWideTablesScroll = () => document.querySelectorAll('table').forEach(table => {
    const { left, right } = table.getBoundingClientRect();
    const fits = left >= 0 && right <= root.clientWidth;
    if (fits || table.parentElement.closest('table') || canScroll(table.parentElement)) return;
    const scroller = document.createElement('div');
    scroller.style.overflowX = 'auto';
    table.replaceWith(scroller);
    scroller.appendChild(table);
  });
  // Where an editor has set no alignment, the text beside a picture would stretch it.
  const keepPictureShapes = () => document.querySelectorAll('img[height]').forEach(picture => {
    const { alignItems } = getComputedStyle(picture.parentElement);
    // A picture that is cropped to a width of its own may be as high as the text.
    const hasOwnWidth = picture.clientWidth !== Number(picture.getAttribute('width'));
    const fillsRow = getComputedStyle(picture).objectFit !== 'fill' && hasOwnWidth;
    if (/normal|stretch/.test(alignItems) && !fillsRow) picture.style.alignSelf = 'flex-start';
  });
  // In a table or a column, a text can squeeze the pictures beside it. Small ones keep their width then, and
  // others 40% of the page, unless their column or several pictures side by side would no longer fit.
  const widenPictures = () => {
    const isColumn = ({ parentElement }) => /flex|table-row$/.test(getComputedStyle(parentElement).display);
    const columnOf = element =>
      isColumn(element) ? element : element !== document.body && columnOf(element.parentElement);
    const isTooWide = ({ column }) => {
      const row = column.parentElement;
      const right = row.getBoundingClientRect().left + row.scrollWidth;
      const isGallery = row.querySelectorAll('img').length > 2;
      return column.scrollWidth > column.clientWidth || (isGallery && right > root.clientWidth + 1);
    };
    const inRows = [...document.querySelectorAll('img[style]')].flatMap(picture => {
      const width = Number(picture.style.width.replace('px', ''));
      // What is hidden has no size yet.
      const column = width && picture.offsetParent && columnOf(picture);
      const least = width < 200 ? width : Math.min(width, 0.4 * root.clientWidth);
      return column ? [{ column, least, picture }] : [];
    });
    inRows.forEach(({ picture: { style } }) => {
      if (style.getPropertyValue('--small')) style.maxWidth = '100%';
    });
    const squeezed = inRows
      .filter(({ least, picture }) => picture.clientWidth < least)
      .map(each => ({ ...each, wasTooWide: isTooWide(each) }));
    squeezed.forEach(({ least, picture }) => { picture.style.minWidth = least + 'px'; });
    squeezed
      .filter(each => !each.wasTooWide && isTooWide(each))
      .forEach(({ picture }) => { picture.style.minWidth = ''; });
  };
  // A phone knows the width of the page only once it has loaded.
  setTimeout(() => {
    keepPictureShapes();
    widenPictures();
    letWideTablesScroll();
    report();
    new ResizeObserver(report).observe(root);
  }, 1500);
})();`
