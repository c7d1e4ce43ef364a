import { colorScript } from './colorScript'
import { fitScript } from './fitScript'

/** A quarter of a phone's width is too much for the margins that browsers give to figures. */
export const contentStyle = '<style>figure { margin-left: 0; margin-right: 0; }</style>'

/**
 * Loads files by `https:`, since phones refuse `http:`, but for those of the machine itself. Makes
 * declarations in `vh` invalid: the page is as high as its content, and would grow with itself. The
 * number of a height stays in a property, for `fitScript`.
 */
export const mendMarkup = (content: string): string =>
  content
    // A picture within the text itself, as a `data:` URL, can contain the names of XML namespaces.
    .replace(FILES, file => (file.includes('data:') ? file : file.replace(HTTP, 'https://')))
    .replace(STYLES, style =>
      style
        .replace(/([\s;{"'])((?:min-)?height\s*:\s*)([\d.]+)[dls]?vh\b/gi, '$1--vh:$3;$2auto')
        .replace(/([\s:(,]-?)[\d.]+[dls]?vh\b/gi, '$1auto'),
    )

const FILES = /\s(?:src|srcset|poster)\s*=\s*(?:"[^"]*"|'[^']*'|[^\s>]+)|url\([^)]*\)/gi
const HTTP = /http:\/\/(?!localhost\b|127\.)/gi
const STYLES = /\sstyle\s*=\s*(?:"[^"]*"|'[^']*')|<style[\s\S]*?<\/style>/gi

interface PageColors {
  page: string
  text: string
  link: string
}

/**
 * Returns a script for the end of the page. Editors write for a wide white page: the script lets what
 * is wider than this one give way, and colours that cannot be read on it. All else stays as written.
 * The syntax is that of old web views.
 */
export const getContentScript = (colors: PageColors): string => `<script>(() => {
const all = selector => Array.from(document.querySelectorAll(selector));

// Sets inline styles, and takes them back.
const makeChanges = () => {
  const before = [];
  return {
    set: ({ style }, property, value) => {
      const old = [style.getPropertyValue(property), style.getPropertyPriority(property)];
      before.push(() => style.setProperty(property, old[0], old[1]));
      style.setProperty(property, value, 'important');
    },
    undo: () => { while (before.length) before.pop()(); },
  };
};
${fitScript}
${colorScript}
const mendColors = makeColorMender(${JSON.stringify(colors)});
// What changes slowly would be measured halfway.
const still = document.createElement('style');
still.textContent = '* { transition: none !important; }';
let timer;
const mend = () => {
  clearTimeout(timer);
  document.head.appendChild(still);
  fit();
  mendColors();
  // The changes take effect before the rule goes.
  document.body.getBoundingClientRect();
  still.remove();
};
// Pictures can load late, and a closed details element has no layout before it is opened.
const mendSoon = () => {
  clearTimeout(timer);
  timer = setTimeout(mend, 50);
};
['load', 'loadedmetadata', 'toggle'].forEach(type => document.addEventListener(type, mendSoon, true));
addEventListener('load', mend);
// Phones learn the width of the page only once it has loaded. Its height follows the content.
addEventListener('resize', () => {
  if (document.documentElement.clientWidth !== pageWidth) mend();
});
mend();
})();</script>`
