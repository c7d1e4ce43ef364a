/**
 * HTML from editors is written for a wide white page. These rules stand before all others, so that
 * the page's own style sheet can override them.
 */
export const contentStyle = `<style>
* { box-sizing: border-box; max-width: 100%; }
:not(table):not(th):not(td) { min-width: initial !important; }
body { overflow-wrap: break-word; }
figure { margin-left: 0; margin-right: 0; }
pre { white-space: pre-wrap; }
table { max-width: none; }
img { object-fit: contain; }
img[width], video[width] { height: auto; }
</style>`

/**
 * Loads files by `https:`, since phones refuse `http:`, but for those of the machine itself. Makes
 * declarations in `vh` invalid: the page is as high as its content, and would grow with itself.
 */
export const mendMarkup = (content: string): string =>
  content
    // A picture within the text itself, as a `data:` URL, can contain the names of XML namespaces.
    .replace(FILES, file => (file.includes('data:') ? file : file.replace(HTTP, 'https://')))
    .replace(STYLES, style => style.replace(/([\s:(,]-?)[\d.]+[dls]?vh\b/gi, '$1auto'))

const FILES = /\s(?:src|srcset|poster)\s*=\s*(?:"[^"]*"|'[^']*'|[^\s>]+)|url\([^)]*\)/gi
const HTTP = /http:\/\/(?!localhost\b|127\.)/gi
const STYLES = /\sstyle\s*=\s*(?:"[^"]*"|'[^']*')|<style[\s\S]*?<\/style>/gi

/**
 * Returns a script for the end of the page. It lets wide content scroll, and removes colours that
 * editors have set if a text cannot be read with them: on a dark page, or on their own ground. A text
 * over a picture keeps its colour, so the colours are looked at again once all pictures have loaded.
 * The syntax is that of old web views.
 */
export const getContentScript = (pageColor: string): string => `<script>(() => {
  const all = selector => Array.from(document.querySelectorAll(selector));

  all('table').filter(table => !table.parentElement.closest('table')).forEach(table => {
    const scroller = document.createElement('div');
    scroller.style.overflowX = 'auto';
    table.parentElement.insertBefore(scroller, table);
    scroller.appendChild(table);
  });
  all('img').forEach(({ style }) => {
    if (style.width && style.height && !style.objectFit) style.height = 'auto';
  });
  // What still does not fit, such as a line that must not break or a wide grid, scrolls as well.
  const letScroll = () => {
    const pageWidth = document.documentElement.clientWidth;
    all('body > *').forEach(({ clientWidth, scrollWidth, style }) => {
      if (clientWidth && scrollWidth > pageWidth) style.overflowX = 'auto';
    });
  };

  const colorOf = element => getComputedStyle(element).color;
  const colorWith = (element, css) => {
    element.style.cssText = css;
    document.body.appendChild(element);
    const color = colorOf(element);
    element.remove();
    return color;
  };
  // The colour without the editor's. The application's style sheets colour only links and these
  // headings apart from the text. Adding an element costs time on a long page, so each kind is looked
  // up once.
  const ownColors = {};
  const ownColorOf = element => {
    const like = element.closest('a, h1, h3.p1') || document.createElement('p');
    const kind = like.tagName + ' ' + like.className;
    ownColors[kind] = ownColors[kind] || colorWith(like.cloneNode(false), '');
    return ownColors[kind];
  };

  const channelsOf = color => color.match(/[\\d.]+/g).map(Number);
  const luminanceOf = color => {
    const [red, green, blue] = channelsOf(color).map(value => Math.pow(value / 255, 2.2));
    return 0.2126 * red + 0.7152 * green + 0.0722 * blue + 0.05;
  };
  const contrastOf = (color, grounds) => Math.min(...grounds.map(ground => {
    const contrast = luminanceOf(color) / luminanceOf(ground);
    return Math.max(contrast, 1 / contrast);
  }));

  const rectsOf = text => {
    const range = document.createRange();
    range.selectNodeContents(text);
    return Array.from(range.getClientRects());
  };

  // The changed elements, each with the inline style that it had before.
  const changed = new Map();
  const change = (element, property, value) => {
    if (!changed.has(element)) changed.set(element, element.style.cssText);
    element.style.setProperty(property, value, 'important');
  };

  const mendColors = () => {
    changed.forEach((css, element) => { element.style.cssText = css; });
    changed.clear();
    const pageColor = colorWith(document.createElement('p'), 'color: ${pageColor}');
    // Colours move nothing, so everything is measured once, before the first one changes.
    const pictures = all('img, video').map(picture => [picture, picture.getBoundingClientRect()]);
    const texts = [];
    const walker = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
    while (walker.nextNode()) {
      const text = walker.currentNode;
      const element = text.parentElement;
      const rects = rectsOf(text);
      // A closed details element has no rects for its texts, but can be opened.
      const isShown = rects.length || element.closest('details');
      if (text.data.trim() && isShown) texts.push([element, rects]);
    }
    const isOverPicture = (rects, ground) =>
      pictures.some(([picture, { bottom, left, right, top }]) =>
        ground.contains(picture) && rects.some(rect => {
          const x = (rect.left + rect.right) / 2;
          const y = (rect.top + rect.bottom) / 2;
          return x > left && x < right && y > top && y < bottom;
        }));
    const cleared = [];
    const mend = ([element, rects]) => {
      const color = colorOf(element);
      let ground = element;
      let grounds = [];
      while (ground && !grounds.length) {
        const { backgroundColor, backgroundImage } = getComputedStyle(ground);
        if (backgroundImage.includes('url(')) return false;
        grounds = ((backgroundImage + backgroundColor).match(/rgba?\\([^)]*\\)/g) || [])
          .filter(each => !(channelsOf(each)[3] < 0.5));
        if (!grounds.length) ground = ground.parentElement;
      }
      if (!ground) grounds = [pageColor];
      // On an editor's ground, a link can be unreadable in its own colour, but not in that of the text.
      const own = [ownColorOf(element), colorOf(document.body)];
      const isEditors = !own.includes(color);
      // An editor has seen this colour on this ground, or on a white page: the white label of an orange
      // button stays, and so does an orange word. Only what hardly shows goes.
      const isAsSeen = isEditors && (ground || luminanceOf(pageColor) > 0.5) &&
        !cleared.some(each => each.contains(element));
      if (contrastOf(color, grounds) >= (isAsSeen ? 1.5 : 2.5)) return false;
      if (isOverPicture(rects, ground || document)) return false;
      if (isEditors) {
        const ownColor = own.find(each => contrastOf(each, grounds) >= 2.5) || own[0];
        // Each text is judged by itself, so those within this element keep their colour for now.
        Array.from(element.children).forEach(child => change(child, 'color', colorOf(child)));
        change(element, 'color', ownColor);
        return true;
      }
      // The colour of links is pale in some editions, even without any ground.
      if (contrastOf(color, [pageColor]) < contrastOf(color, grounds) * 1.2) return false;
      change(ground, 'background', 'none');
      cleared.push(ground);
      return true;
    };
    // A ground that goes can hide other texts, so all are looked at again.
    for (let rounds = 10; rounds && texts.filter(mend).length; rounds -= 1);
  };
  const mendPage = () => {
    letScroll();
    mendColors();
  };
  addEventListener('load', mendPage);
  // Phones learn the width of the page only once it has loaded.
  addEventListener('resize', letScroll);
  mendPage();
})();</script>`
