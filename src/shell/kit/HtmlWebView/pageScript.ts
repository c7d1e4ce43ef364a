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
    widenPictures();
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
  const findWideTables = () => [...document.querySelectorAll('table')].filter(table => {
    const { left, right } = table.getBoundingClientRect();
    const fits = left >= 0 && right <= root.clientWidth;
    return !fits && !canScroll(table.parentElement);
  });
  const isAlone = table => !table.querySelector('table') && !table.parentElement.closest('table');
  const canGetNarrower = table => {
    const isShare = /%$/.test(table.style.width || table.getAttribute('width'));
    const hasSetColumns = isAlone(table) && getComputedStyle(table).tableLayout === 'fixed';
    // What is hidden has no size yet.
    return table.offsetWidth && !isShare && !hasSetColumns;
  };
  // Newsletters are tables within tables, each as wide as on a computer. On iPhones, a maximal width holds for no
  // table.
  const narrowTables = () => {
    const tables = findWideTables()
      .flatMap(table => [table, ...table.querySelectorAll('table')])
      .filter(canGetNarrower);
    const widths = tables.map(table => table.offsetWidth);
    tables.forEach((table, index) => {
      table.style.width = 'min(' + widths[index] + 'px, 100%)';
      if (!isAlone(table)) Object.assign(table.style, { minWidth: 0, tableLayout: 'auto' });
    });
  };
  const letWideTablesScroll = () => findWideTables().forEach(table => {
    if (table.parentElement.closest('table')) return;
    const scroller = document.createElement('div');
    scroller.style.overflowX = 'auto';
    table.replaceWith(scroller);
    scroller.appendChild(table);
  });

  // Cells of tables, and children of flex boxes.
  const isColumn = element =>
    /flex|table(-row)?$/.test(getComputedStyle(element.parentElement).display) &&
    !/^table-(row|header|footer)/.test(getComputedStyle(element).display);
  // Where an editor has set no alignment, the text beside a picture would stretch it.
  const isStretched = picture => {
    const alignment = getComputedStyle(picture).alignSelf + getComputedStyle(picture.parentElement).alignItems;
    // A picture that is cropped to a width of its own may be as high as the text.
    const isCropped = picture.clientWidth !== Number(picture.getAttribute('width'));
    const fillsRow = getComputedStyle(picture).objectFit !== 'fill' && isCropped;
    return /^(auto|normal|stretch)+$/.test(alignment) && !fillsRow;
  };

  // Returns the width that an editor has set, unless it is a share of what is around.
  const ownWidthOf = element => {
    const { width } = element.style;
    const attribute = element.getAttribute('width') || '';
    return parseFloat(width.endsWith('px') ? width : attribute.replace(/.*%/, ''));
  };
  const withParents = element =>
    element === document.body ? [] : [element, ...withParents(element.parentElement)];
  const findPicturesInRows = () => [...document.images].flatMap(picture => {
    const around = withParents(picture);
    const columns = around.filter(isColumn);
    const boxes = around.slice(1, around.indexOf(columns[columns.length - 1]) + 1);
    return columns.length ? [{ boxes, columns, own: ownWidthOf(picture), picture }] : [];
  });
  // In a row that wraps, not all columns stand beside each other.
  const countPicturesBeside = column => {
    const { bottom, top } = column.getBoundingClientRect();
    const isBeside = box => box.top < (bottom + top) / 2 && box.bottom > (bottom + top) / 2;
    return [...column.parentElement.children].filter(each =>
      isBeside(each.getBoundingClientRect()) && (each.matches('img') || each.querySelector('img'))).length;
  };
  const measureOverhang = ({ boxes, picture }) => {
    const { left, right } = picture.getBoundingClientRect();
    // An inline element has no width of its own.
    const edges = boxes.filter(box => box.clientWidth).map(box => box.getBoundingClientRect());
    return Math.max(0, ...edges.map(box => Math.max(box.left - left, right - box.right)));
  };
  // Newsletters centre small pictures by a padding that leaves them no room on a phone.
  const isMostlyPadding = column => {
    const { paddingLeft, paddingRight } = getComputedStyle(column);
    return parseFloat(paddingLeft) + parseFloat(paddingRight) > Math.max(60, column.clientWidth / 2);
  };
  const makeRoom = pictures => {
    const padded = pictures.flatMap(({ columns }) => columns.filter(isMostlyPadding));
    padded.forEach(({ style }) => Object.assign(style, { paddingLeft: 0, paddingRight: 0 }));
    pictures.filter(({ columns }) => columns.some(column => padded.includes(column))).forEach(({ own, picture }) => {
      Object.assign(picture.style, { marginLeft: 'auto', marginRight: 'auto', maxWidth: 'min(' + own + 'px, 100%)' });
    });
  };

  // The pictures in rows that have not been shown yet. What is hidden or still loading has no size.
  let waiting = [];
  const shown = [];
  // What stands beside a picture can squeeze it. It stays as wide as alone on the page, or gets its share of it,
  // unless its column cannot grow.
  const widenPictures = () => {
    const added = waiting.filter(({ own, picture }) => picture.offsetParent && (own || picture.naturalWidth));
    if (!added.length) return;
    waiting = waiting.filter(each => !added.includes(each));
    shown.push(...added);
    const measureAlone = styles => {
      const before = added.map(({ picture }) => picture.style.cssText);
      added.forEach(({ picture }) => Object.assign(picture.style, styles, { position: 'fixed' }));
      const widths = added.map(({ picture }) => parseFloat(getComputedStyle(picture).width));
      added.forEach(({ picture }, index) => { picture.style.cssText = before[index]; });
      return widths;
    };
    // The \`naturalWidth\` of a drawing changes with its size in WebKit.
    const [widths, ...naturalWidths] = [{}, { width: 'auto' }, { height: 'auto', width: 'auto' }].map(measureAlone);
    makeRoom(added.filter(({ own, picture }, index) => Math.min(own, widths[index]) >= 10 && picture.offsetWidth < 10));
    added.forEach((each, index) => {
      const { columns, own, picture } = each;
      const { width } = picture.style;
      const part = width.endsWith('%') ? Math.min(1, parseFloat(width) / 100) : 1;
      const table = picture.closest('table');
      // What a picture without a width gets. In a newsletter, all texts would have to be scrolled for it.
      const least = table && isAlone(table) ? part * Math.min(60, ...naturalWidths.map(all => all[index])) : 0;
      each.isSet = own && part === 1;
      each.wanted = Math.min(widths[index], each.isSet ? own : least, ownWidthOf(columns[0]) || Infinity);
      each.canBend = !each.isSet && getComputedStyle(picture).objectFit === 'fill';
      each.width = picture.offsetWidth;
      each.overhang = measureOverhang(each);
    });
    const shareOf = ({ columns }) =>
      80 / (1 + columns.reduce((count, column) => count * countPicturesBeside(column), 1));
    const widened = [];
    const isSqueezed = each => {
      const { offsetParent, offsetWidth, style } = each.picture;
      if (!offsetParent || offsetWidth >= each.wanted - 1 || style.minWidth || widened.includes(each)) return false;
      each.share = each.share || shareOf(each);
      const room = Math.min(each.wanted, each.share / 100 * root.clientWidth);
      return offsetWidth < (each.isSet ? room - 1 : room / 2);
    };
    // Each picture that gets wider can squeeze others.
    for (let squeezed; (squeezed = shown.filter(isSqueezed)).length; widened.push(...squeezed)) {
      squeezed.forEach(({ canBend, picture, share, wanted }) => {
        picture.style.minWidth = 'min(' + wanted + 'px, ' + share + 'vw)';
        if (canBend) picture.style.height = 'auto';
      });
    }
    widened
      .filter(each => !(each.isSet && each.width < 10) && measureOverhang(each) > each.overhang + 1)
      .forEach(({ picture }) => { picture.style.minWidth = ''; });
    if (widened.length) letWideTablesScroll();
    // Nobody can scroll to what hangs over the left edge of a centred row.
    added.filter(({ own }) => own).flatMap(({ columns }) => columns).forEach(column => {
      const row = column.parentElement;
      const isOutOfReach = column.getBoundingClientRect().left < row.getBoundingClientRect().left - 1;
      if (isOutOfReach && getComputedStyle(column).position !== 'absolute') row.style.justifyContent = 'flex-start';
    });
  };

  // The icons of page builders get their size and colour from a style sheet that does not come with the text.
  const ICONS = '[data-icon], [class*="icon" i], [class*="icon" i] > svg, a > svg, button > svg, i > svg, span > svg';
  const isText = node => !!node && node.nodeType === Node.TEXT_NODE && !!node.data.trim();
  const isIcon = drawing =>
    drawing.viewBox.baseVal.width <= 32 || drawing.matches(ICONS) ||
    isText(drawing.previousSibling) || isText(drawing.nextSibling);
  // What stands beside a larger drawing can leave it no room. What is hidden has no boxes yet.
  const hasNoRoom = drawing => [...drawing.getClientRects()].some(({ width }) => width < 10);
  const mendIcons = () => {
    const drawings = [...document.querySelectorAll('svg[aria-hidden="true"][viewBox]:not([width])')];
    const icons = drawings.filter(drawing => isIcon(drawing) || hasNoRoom(drawing));
    drawings.forEach(drawing => {
      const { style, viewBox } = drawing;
      // Wide drawings are illustrations or dividers.
      if (viewBox.baseVal.width > 1.5 * viewBox.baseVal.height) return;
      const { display } = style;
      // Only what is not displayed tells whether it has a size.
      style.display = 'none';
      const { fill, height, width } = getComputedStyle(drawing);
      style.display = display;
      const hasFill = drawing.matches('[fill]') || drawing.querySelector('[fill]');
      if (fill === 'rgb(0, 0, 0)' && !hasFill) style.fill = 'currentColor';
      if (width !== 'auto' || height !== 'auto' || !icons.includes(drawing)) return;
      style.width = '1em';
      style.flexShrink = 0;
    });
  };

  // A phone knows the width of the page only once it has loaded.
  setTimeout(() => {
    waiting = findPicturesInRows();
    waiting.forEach(({ own, picture }) => picture.toggleAttribute('data-in-row', !!own));
    [...document.images].filter(isStretched).forEach(({ style }) => { style.alignSelf = 'flex-start'; });
    mendIcons();
    narrowTables();
    widenPictures();
    letWideTablesScroll();
    report();
    const observer = new ResizeObserver(report);
    [root, ...waiting.map(({ picture }) => picture)].forEach(each => observer.observe(each));
    // The observer does not notice a picture that has loaded, but has no room.
    waiting.forEach(({ picture }) => picture.addEventListener('load', report));
  }, 1500);
})();`
