/**
 * HTML from editors is written for a wide white page. These rules stand before all others, so that
 * the page's own style sheet can override them.
 */
export const contentStyle = `<style>
* { box-sizing: border-box; max-width: 100%; }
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
 * Returns a script for the end of the page. It lets wide tables scroll, and removes colours that
 * editors have set if a text cannot be read with them: on a dark page, or on their own ground. It
 * waits for the pictures, since a text over a picture keeps its colour. Its syntax is that of old web
 * views.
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

  const colorOf = element => getComputedStyle(element).color;
  const colorWith = (element, css) => {
    element.style.cssText = css;
    document.body.appendChild(element);
    const color = colorOf(element);
    element.remove();
    return color;
  };
  const ownColorOf = element => {
    const like = element.closest('a, h1, h3.p1') || document.createElement('p');
    return colorWith(like.cloneNode(false), '');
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
  const isReadable = (color, grounds) => contrastOf(color, grounds) >= 2.5;

  const rectsOf = text => {
    const range = document.createRange();
    range.selectNodeContents(text);
    return Array.from(range.getClientRects());
  };
  const isOverPicture = (text, ground) => all('img, video').some(picture => {
    const { bottom, left, right, top } = picture.getBoundingClientRect();
    return ground.contains(picture) && rectsOf(text).some(rect => {
      const x = (rect.left + rect.right) / 2;
      const y = (rect.top + rect.bottom) / 2;
      return x > left && x < right && y > top && y < bottom;
    });
  });

  const mendColors = () => {
    const pageColor = colorWith(document.createElement('p'), 'color: ${pageColor}');
    const texts = [];
    const walker = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
    while (walker.nextNode()) {
      const text = walker.currentNode;
      if (text.data.trim() && rectsOf(text).length) texts.push(text);
    }
    const mend = text => {
      const element = text.parentElement;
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
      if (isReadable(color, grounds) || isOverPicture(text, ground || document)) return false;
      // On his ground, a link can be unreadable in its own colour, but not in that of the text.
      const ownColors = [ownColorOf(element), colorOf(document.body)];
      if (!ownColors.includes(color)) {
        const ownColor = ownColors.find(own => isReadable(own, grounds)) || ownColors[0];
        // Each text is judged by itself, so those within this element keep their colour for now.
        Array.from(element.children).forEach(child => { child.style.color = colorOf(child); });
        element.style.setProperty('color', ownColor, 'important');
        return true;
      }
      // The colour of links is pale in some editions, even without any ground.
      if (contrastOf(color, [pageColor]) < contrastOf(color, grounds) * 1.2) return false;
      ground.style.setProperty('background', 'none', 'important');
      return true;
    };
    // A ground that goes can hide other texts, so all are looked at again.
    for (let rounds = 10; rounds && texts.filter(mend).length; rounds -= 1);
  };
  addEventListener('load', mendColors);
})();</script>`
