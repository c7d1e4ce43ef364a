import { boxScript } from './boxScript'
import { colorScript } from './colorScript'
import { heightScript } from './heightScript'
import { pictureScript } from './pictureScript'

/**
 * Runs in the page. Disables zoom, lets what an editor has written for a wide white page fit on a phone,
 * and reports the height of the page once its layout has settled and whenever it changes later, so that
 * pictures that load late are not cut off.
 */
export const pageScript = `(() => {
  const root = document.documentElement;
  // Android injects the script again after a link to a place within the page.
  if (root.dataset.hasRun) return;
  root.dataset.hasRun = 'true';
  root.classList.add('still');
  const viewport = 'width=device-width, initial-scale=1, maximum-scale=1, user-scalable=no';
  document.head.insertAdjacentHTML('beforeend', '<meta name="viewport" content="' + viewport + '">');
  const replaceInStyles = (pattern, replacement) => {
    const attributes = [...document.querySelectorAll('[style]')].map(each => each.getAttributeNode('style'));
    [...document.querySelectorAll('style'), ...attributes].forEach(style => {
      const replaced = style.textContent.replace(pattern, replacement);
      if (replaced !== style.textContent) style.textContent = replaced;
    });
  };
  const canScroll = element =>
    !!element && (/auto|scroll/.test(getComputedStyle(element).overflowX) || canScroll(element.parentElement));
  ${colorScript}${pictureScript}${boxScript}${heightScript}
  // The page is as high as its content, and would grow with itself.
  replaceInStyles(/([\\s:(,*+-])([\\d.]+)[dls]?vh\\b/gi, (_, before, share) =>
    before + share / 100 * screen.height + 'px');
  // A phone knows the width of the page only once it has loaded.
  setTimeout(() => {
    // These come first, so that a page still gets its height and can move if its text breaks what follows.
    new ResizeObserver(reportHeight).observe(root);
    setTimeout(() => root.classList.remove('still'));
    spreadLines();
    narrowTables();
    mendPictures();
    stopWideFloats();
    letWideTablesScroll();
    growLowBoxes();
    reportHeight();
  }, 1500);
  mendColors();
})();`
