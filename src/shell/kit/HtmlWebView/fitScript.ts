/**
 * Defines `fit`, which lets what is wider than the page give way, and gives it its size back once there
 * is room. Everything else keeps the size that its editor has given it, but for heights in `vh`.
 */
export const fitScript = `
const sizes = makeChanges();
const heights = makeChanges();
const PICTURES = 'img, video, svg, canvas';
const screenHeight = screen.height;
let pageWidth = 0;
let shrunk = new Set();
let awaitsCropped = false;

const fit = () => {
  const { clientWidth } = document.documentElement;
  if (clientWidth !== pageWidth || awaitsCropped) {
    sizes.undo();
    shrunk = new Set();
    awaitsCropped = false;
    pageWidth = clientWidth;
  }
  fillHeroes();
  // What is inside often fits once its parent does, so everything is measured again after a change.
  for (let rounds = 20; rounds; rounds -= 1) {
    const changes = [];
    // What its parent cuts off does not make the page wider, but cannot be seen either.
    [document.body].concat(all('body *').filter(cutsOff)).forEach(root => findWide(root, changes));
    if (!changes.length) break;
    // Heights are looked at once all widths are set, since each look after a change costs a layout.
    changes.map(change => change()).forEach(mendHeight => mendHeight && mendHeight());
  }
  keepShapes();
};

// Without its vh, a box has no height if it is empty, or if all its content is laid over it. It gets
// its share of the screen, which does not grow with the page.
const fillHeroes = () => {
  heights.undo();
  const shareOf = element => getComputedStyle(element).getPropertyValue('--vh');
  const isFlat = element => {
    const { paddingBottom, paddingTop } = getComputedStyle(element);
    return element.clientHeight <= parseFloat(paddingBottom) + parseFloat(paddingTop);
  };
  // The children inherit the property.
  const heroes = all('body *').filter(element =>
    shareOf(element) && shareOf(element) !== shareOf(element.parentElement) && isFlat(element));
  heroes.forEach(hero => heights.set(hero, 'height', screenHeight * shareOf(hero) / 100 + 'px'));
};

// A narrow parent, such as a round portrait, cuts on purpose.
const cutsOff = element => {
  const { clientWidth, scrollWidth } = element;
  return scrollWidth > clientWidth + 1 && clientWidth > pageWidth / 2 &&
    /hidden|clip/.test(getComputedStyle(element).overflowX);
};

// A style sheet can hold the width of a picture within the page, but leave its height.
const keepShapes = () => {
  const pictures = all('img, video').filter(picture => {
    const { maxWidth, objectFit } = getComputedStyle(picture);
    const { height, width } = picture.getBoundingClientRect();
    const shape = picture.naturalWidth / picture.naturalHeight;
    const hasShape = Math.abs(width / height / shape - 1) < 0.02;
    return !hasShape && maxWidth !== 'none' && objectFit !== 'cover';
  });
  const measure = () => pictures.map(picture => picture.getBoundingClientRect());
  const held = measure();
  const trial = makeChanges();
  pictures.forEach(picture => trial.set(picture, 'max-width', 'none'));
  const free = measure();
  trial.undo();
  pictures.forEach((picture, index) => {
    const isNarrower = held[index].width < free[index].width - 1;
    if (isNarrower && held[index].height > free[index].height - 1) sizes.set(picture, 'height', 'auto');
  });
};

const FITS = 0;
const STICKS_OUT = 1;
const NEEDS_SCROLLER = 2;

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
    const change = element.matches('table') ? fitTable(element) : shrink(element);
    if (change) {
      changes.push(change);
      return FITS;
    }
    // What is laid over the page, or turned, may stick out a little.
    return /absolute|fixed/.test(position) || transform !== 'none' ? STICKS_OUT : NEEDS_SCROLLER;
  }
  const isWhole = clientWidth > 0 && scrollWidth <= clientWidth + 1;
  if (isWhole || /auto|scroll/.test(overflowX)) return isCentred ? STICKS_OUT : FITS;

  const count = changes.length;
  const inside = Math.max(FITS, ...Array.from(element.children, child => findWide(child, changes)));
  if (changes.length > count) return FITS;
  if (!isBox) return inside;
  const hasLongLine = overflowX === 'visible' && left + clientLeft + scrollWidth > pageWidth + 1;
  const change = hasLongLine && breakLines(element);
  if (change) changes.push(change);
  else if (inside === NEEDS_SCROLLER || (inside === FITS && hasLongLine)) changes.push(() => scroll(element));
  return inside === STICKS_OUT ? inside : FITS;
};

// These return a change, or nothing if it would not help.

const shrink = element => {
  const sum = (...lengths) => lengths.reduce((total, length) => total + Math.max(0, parseFloat(length)), 0);
  const style = getComputedStyle(element);
  const { height, left, width } = element.getBoundingClientRect();
  const margins = sum(style.marginLeft, style.marginRight);
  let parent = element.parentElement;
  while (!parent.clientWidth && parent.parentElement) parent = parent.parentElement;
  const { alignItems, paddingLeft, paddingRight } = getComputedStyle(parent);
  const room = Math.min(pageWidth, parent.clientWidth - sum(paddingLeft, paddingRight));
  // The track of a slider, or a running line, is meant to be wider than what shows of it.
  const isMoved = (left < 0 && style.transform !== 'none') || style.animationIterationCount === 'infinite';
  const isTrack = (isMoved || element.style.width.includes('%')) && cutsOff(parent);
  if (isTrack || shrunk.has(element) || width + margins <= room + 1) return undefined;
  shrunk.add(element);
  const whole = 'calc(100% - ' + (margins + width - parseFloat(style.width)) + 'px)';
  const sticksOut = () => element.scrollHeight > element.clientHeight + 1;
  const stuckOut = sticksOut();
  const minWidth = parseFloat(style.minWidth) ? whole : '0';
  const isCropped = element.matches('img') && style.objectFit === 'cover';
  // Its height can depend on the file.
  const isLate = isCropped && !element.naturalWidth;
  awaitsCropped = awaitsCropped || isLate;
  return () => {
    sizes.set(element, 'max-width', whole);
    sizes.set(element, 'min-width', minWidth);
    if (element.matches(PICTURES)) {
      sizes.set(element, 'height', 'auto');
      // Without a viewBox, a drawing is cut instead of scaled.
      if (element.matches('svg:not([viewBox])')) element.setAttribute('viewBox', '0 0 ' + width + ' ' + height);
      if (isCropped && !isLate) sizes.set(element, 'aspect-ratio', width + ' / ' + height);
      // A row stretches its pictures to one height.
      if (/normal|stretch/.test(alignItems)) sizes.set(element, 'align-self', 'flex-start');
      return undefined;
    }
    // In a narrower box, a text takes more lines.
    return () => {
      if (stuckOut || !sticksOut()) return;
      sizes.set(element, 'min-height', style.height);
      sizes.set(element, 'height', 'auto');
    };
  };
};

const breakLines = element => {
  const { overflowWrap, whiteSpace } = getComputedStyle(element);
  if (whiteSpace === 'pre') return () => sizes.set(element, 'white-space', 'pre-wrap');
  if (overflowWrap === 'break-word') return undefined;
  return () => sizes.set(element, 'overflow-wrap', 'break-word');
};

const fitTable = table => {
  const inside = Array.from(table.querySelectorAll(PICTURES + ', iframe, pre'))
    .filter(each => each.getBoundingClientRect().width > pageWidth)
    .map(each => each.matches('pre') ? breakLines(each) : shrink(each)).filter(Boolean);
  return () => inside.length ? inside.forEach(change => change()) : scroll(table);
};

const scroll = element => {
  let scroller = element;
  if (element.matches('table')) {
    // The scroller stays when the table fits again, since a frame in it loads anew whenever it moves.
    scroller = element.scroller = element.scroller || document.createElement('div');
    if (!scroller.parentElement) {
      element.parentElement.insertBefore(scroller, element);
      scroller.appendChild(element);
    }
  }
  // A phone's page cannot scroll, but its body can.
  if (element === document.body) sizes.set(document.documentElement, 'overflow-x', 'hidden');
  sizes.set(scroller, 'overflow-x', 'auto');
};`
