/**
 * Defines `fit`, which lets what is wider than the page give way, and gives it its size back when the
 * page gets wider. All else keeps the size that its editor has given it.
 */
export const fitScript = `
const sizes = makeChanges();
const PICTURES = 'img, video, svg, canvas';
let pageWidth = 0;
// What has given way once, and can do no more.
let tried = new Set();

const fit = () => {
  const { clientWidth } = document.documentElement;
  if (clientWidth !== pageWidth) {
    sizes.undo();
    tried = new Set();
    pageWidth = clientWidth;
  }
  keepShapes();
  // What is inside often fits once its parent does, so the page is measured again after each change.
  for (let rounds = 20; rounds; rounds -= 1) {
    const changes = [];
    findWide(document.body, changes);
    if (!changes.length) return;
    changes.forEach(change => change());
  }
};

// A style sheet can hold the width of a picture within the page, but leave its height.
const keepShapes = () => {
  const measure = pictures => pictures.map(picture => picture.getBoundingClientRect());
  const pictures = all('img, video').filter(picture => {
    const { height, width } = picture.getBoundingClientRect();
    const shape = picture.naturalWidth / picture.naturalHeight;
    const hasShape = Math.abs(width / height / shape - 1) < 0.02;
    return !hasShape && getComputedStyle(picture).maxWidth !== 'none';
  });
  const held = measure(pictures);
  const trial = makeChanges();
  pictures.forEach(picture => trial.set(picture, 'max-width', 'none'));
  const free = measure(pictures);
  trial.undo();
  pictures.forEach((picture, index) => {
    const { height, width } = held[index];
    if (free[index].width > width + 1 && free[index].height < height + 1) {
      sizes.set(picture, 'height', 'auto');
    }
  });
};

const sumOf = (style, names) =>
  names.reduce((sum, name) => sum + Math.max(0, parseFloat(style[name]) || 0), 0);
const PADDING = ['paddingLeft', 'paddingRight'];
const BORDER = ['borderLeftWidth', 'borderRightWidth'];
const MARGIN = ['marginLeft', 'marginRight'];

// Returns the change that lets an element shrink to its parent, if that is narrower.
const shrink = element => {
  const style = getComputedStyle(element);
  let parent = element.parentElement;
  while (!parent.clientWidth && parent !== document.body) parent = parent.parentElement;
  const room = parent.clientWidth - sumOf(getComputedStyle(parent), PADDING);
  const margin = sumOf(style, MARGIN);
  const { width } = element.getBoundingClientRect();
  if (tried.has(element) || width + margin <= Math.min(room, pageWidth) + 1) return undefined;
  tried.add(element);
  const around = margin + (style.boxSizing === 'border-box' ? 0 : sumOf(style, PADDING.concat(BORDER)));
  return () => {
    sizes.set(element, 'max-width', 'calc(100% - ' + around + 'px)');
    sizes.set(element, 'min-width', '0');
    if (!element.matches(PICTURES)) return;
    sizes.set(element, 'height', 'auto');
    // In a row, a picture is stretched to the height of the others.
    if (style.objectFit === 'fill') sizes.set(element, 'object-fit', 'contain');
  };
};

const breakLines = element => {
  if (tried.has(element)) return undefined;
  tried.add(element);
  const isPre = getComputedStyle(element).whiteSpace === 'pre';
  return () => {
    sizes.set(element, 'overflow-wrap', 'break-word');
    if (isPre) sizes.set(element, 'white-space', 'pre-wrap');
  };
};

const scroll = element => () => {
  let scroller = element;
  if (element.matches('table')) {
    // The scroller stays when the table fits again, since a frame in it loads anew whenever it moves.
    scroller = element.scroller = element.scroller || document.createElement('div');
    if (!scroller.parentElement) {
      element.parentElement.insertBefore(scroller, element);
      scroller.appendChild(element);
    }
  }
  // The page itself cannot scroll, but its body can.
  if (element === document.body) sizes.set(document.documentElement, 'overflow-x', 'hidden');
  sizes.set(scroller, 'overflow-x', 'auto');
};

const [FITS, STICKS_OUT, NEEDS_SCROLLER] = [0, 1, 2];

// Adds what has to change in an element, outermost first, and returns how it lies in the page.
const findWide = (element, changes) => {
  const { clientLeft, clientWidth, scrollWidth } = element;
  const { display, overflowX, position, transform } = getComputedStyle(element);
  const { left, right, width } = element.getBoundingClientRect();
  const isBox = clientWidth > 0 || !/^(inline|contents)$/.test(display);
  const isBeyond = isBox && width > 0 && right > pageWidth + 1;
  // A box that reaches over both edges is meant to.
  const isCentred = isBeyond && right - pageWidth <= 1 - left;
  if (isBeyond && !isCentred) {
    if (element.matches('table')) {
      const inside = Array.from(element.querySelectorAll(PICTURES + ', iframe, pre'))
        .filter(each => each.getBoundingClientRect().width > pageWidth)
        .map(each => each.matches('pre') ? breakLines(each) : shrink(each)).filter(Boolean);
      changes.push(...(inside.length ? inside : [scroll(element)]));
      return FITS;
    }
    const change = shrink(element);
    if (change) {
      changes.push(change);
      return FITS;
    }
    return /absolute|fixed/.test(position) || transform !== 'none' ? STICKS_OUT : NEEDS_SCROLLER;
  }
  const hasScroller = /auto|scroll/.test(overflowX);
  if (hasScroller || (clientWidth && scrollWidth <= clientWidth + 1)) return isCentred ? STICKS_OUT : FITS;

  const count = changes.length;
  const inside = Math.max(FITS, ...Array.from(element.children).map(child => findWide(child, changes)));
  if (changes.length > count) return FITS;
  if (!isBox || inside === STICKS_OUT) return inside;
  if (inside === FITS) {
    const isTextBeyond = left + clientLeft + scrollWidth > pageWidth + 1;
    if (!isTextBeyond || overflowX !== 'visible') return FITS;
  }
  changes.push((inside === FITS && breakLines(element)) || scroll(element));
  return FITS;
};`
