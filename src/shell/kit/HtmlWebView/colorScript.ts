/**
 * Defines `makeColorMender`. Editors see their colours on a white page: on their own grounds the
 * colours stay, and on the page's own ground those that cannot be read give way.
 */
export const colorScript = `
const makeColorMender = colors => {
  const changes = makeChanges();
  const colorOf = element => getComputedStyle(element).color;
  const compute = color => {
    const probe = document.createElement('p');
    probe.style.color = color;
    document.body.appendChild(probe);
    const computed = colorOf(probe);
    probe.remove();
    return computed;
  };
  const pageColor = compute(colors.page);
  const textColor = compute(colors.text);
  const linkColor = compute(colors.link);

  const channelsOf = color => color.match(/[\\d.]+/g).map(Number);
  const luminanceOf = color => {
    const [red, green, blue] = channelsOf(color).map(value => Math.pow(value / 255, 2.2));
    return 0.2126 * red + 0.7152 * green + 0.0722 * blue + 0.05;
  };
  const contrastOf = (one, other) => {
    const contrast = luminanceOf(one) / luminanceOf(other);
    return Math.max(contrast, 1 / contrast);
  };
  const isDark = luminanceOf(pageColor) < 0.5;
  // On a white page the editor has seen his colour as it is, so only what hardly shows gives way.
  const leastContrast = isDark ? 2.5 : 1.5;

  const solidColorsIn = css => (css.match(/rgba?\\([^)]*\\)/g) || []).filter(color => {
    const alpha = channelsOf(color)[3];
    return alpha === undefined || alpha >= (isDark ? 0.5 : 0.1);
  });
  const isPainted = ({ backgroundColor, backgroundImage }) =>
    backgroundImage !== 'none' || solidColorsIn(backgroundColor).length > 0;
  // Lines below a title, bullets and frames are no ground for a text.
  const isGround = element => {
    const style = getComputedStyle(element);
    if (isPainted(style) || element.matches('img, video, svg, canvas, iframe')) return true;
    const { borderWidth, boxShadow } = style;
    const isFilling = boxShadow.includes('inset') && solidColorsIn(boxShadow).length > 0;
    const edges = ((isFilling ? boxShadow : '') + borderWidth).match(/[\\d.]+px/g) || [];
    if (edges.some(edge => parseFloat(edge) > element.offsetHeight / 2)) return true;
    return ['::before', '::after'].some(name => {
      const pseudo = getComputedStyle(element, name);
      return pseudo.content !== 'none' && isPainted(pseudo) &&
        parseFloat(pseudo.width) > element.offsetWidth / 2 &&
        parseFloat(pseudo.height) > element.offsetHeight / 2;
    });
  };
  const hides = (ground, color, least) => {
    const { backgroundColor, backgroundImage, webkitBackgroundClip } = getComputedStyle(ground);
    const grounds = solidColorsIn(backgroundColor + backgroundImage);
    return grounds.length > 0 && !backgroundImage.includes('url(') && webkitBackgroundClip !== 'text' &&
      grounds.every(each => contrastOf(color, each) < least);
  };

  return () => {
    changes.undo();
    const texts = new Map();
    const walker = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
    while (walker.nextNode()) {
      const text = walker.currentNode;
      const element = text.parentElement;
      if (text.data.trim()) texts.set(element, (texts.get(element) || []).concat(text));
    }
    const grounds = new Set(all('body, body *').filter(isGround));
    const groundOf = element =>
      !element || grounds.has(element) ? element : groundOf(element.parentElement);

    texts.forEach((_, element) => {
      let ground = groundOf(element);
      // The application's colour for links can be that of a button.
      if (colorOf(element) === linkColor && ground && hides(ground, linkColor, 1.5)) {
        let around = element;
        while (around && colorOf(around) === linkColor) around = around.parentElement;
        changes.set(element, 'color', around ? colorOf(around) : textColor);
      }
      if (!isDark || colorOf(element) !== textColor) return;
      while (ground && hides(ground, textColor, leastContrast)) {
        changes.set(ground, 'background-color', 'transparent');
        changes.set(ground, 'background-image', 'none');
        grounds.delete(ground);
        ground = groundOf(element);
      }
    });

    const areas = [];
    grounds.forEach(ground => areas.push(...Array.from(ground.getClientRects())));
    const isAboveSomething = text => {
      const range = document.createRange();
      range.selectNodeContents(text);
      return Array.from(range.getClientRects()).some(rect => {
        const x = (rect.left + rect.right) / 2;
        const y = (rect.top + rect.bottom) / 2;
        return areas.some(({ bottom, left, right, top }) => x > left && x < right && y > top && y < bottom);
      });
    };
    const unreadable = [];
    const kept = [];
    texts.forEach((nodes, element) => {
      const { color, textShadow, webkitTextStrokeWidth } = getComputedStyle(element);
      if ([textColor, linkColor].includes(color) || contrastOf(color, pageColor) >= leastContrast) return;
      if (textShadow !== 'none' || parseFloat(webkitTextStrokeWidth) || groundOf(element) || nodes.some(isAboveSomething)) return;
      unreadable.push(element);
      // Each text is judged by itself, so those within this element keep their colours.
      Array.from(element.children).forEach(child => kept.push([child, colorOf(child)]));
    });
    kept.forEach(([element, color]) => changes.set(element, 'color', color));
    unreadable.forEach(element => {
      changes.set(element, 'color', element.closest('a') ? linkColor : textColor);
    });
  };
};`
