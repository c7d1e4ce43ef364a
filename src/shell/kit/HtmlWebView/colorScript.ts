/**
 * Defines `makeColorMender`. Editors see their colours on a white page, and those on grounds of their
 * own stay. What cannot be read on the page's ground gives way, and so does a ground that hides the
 * light text of a dark page.
 */
export const colorScript = `
const makeColorMender = theme => {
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
  const pageColor = compute(theme.page);
  const textColor = compute(theme.text);
  const linkColor = compute(theme.link);

  const pen = document.createElement('canvas').getContext('2d', { willReadFrequently: true });
  const numbersIn = color => {
    if (color.startsWith('rgb')) return color.match(/[\\d.]+/g).map(Number);
    // A canvas knows the other notations, such as oklch().
    pen.clearRect(0, 0, 1, 1);
    pen.fillStyle = 'transparent';
    pen.fillStyle = color;
    pen.fillRect(0, 0, 1, 1);
    const [red, green, blue, alpha] = pen.getImageData(0, 0, 1, 1).data;
    return [red, green, blue, alpha / 255];
  };
  const luminanceOf = color => {
    const [red, green, blue] = numbersIn(color).map(value => Math.pow(value / 255, 2.2));
    return 0.2126 * red + 0.7152 * green + 0.0722 * blue + 0.05;
  };
  const contrastOf = (one, other) => {
    const contrast = luminanceOf(one) / luminanceOf(other);
    return Math.max(contrast, 1 / contrast);
  };
  const isDark = luminanceOf(pageColor) < 0.5;
  // On a white page the editor has seen his colour as it is, so only what hardly shows gives way.
  const leastContrast = isDark ? 2.5 : 1.5;

  // The colours in a CSS value, but for those that let the page shine through.
  const solidColorsIn = css => (css.match(/[a-z]+\\([^()]*\\)/g) || []).filter(color => {
    const alpha = numbersIn(color)[3];
    return alpha === undefined || alpha >= (isDark ? 0.5 : 0.1);
  });
  const isPainted = ({ backgroundColor, backgroundImage }) =>
    backgroundImage.includes('url(') || solidColorsIn(backgroundColor + backgroundImage).length > 0;
  const isGround = element => {
    const style = getComputedStyle(element);
    if (isPainted(style) || element.matches('img, video, svg, canvas, iframe')) return true;
    // Bullets, frames and lines below a title are too small for a ground.
    const isFilling = (length, whole) => parseFloat(length) > whole / 2;
    const { offsetHeight, offsetWidth } = element;
    const hasShadow = style.boxShadow.includes('inset') && solidColorsIn(style.boxShadow).length > 0;
    const edges = style.borderWidth + (hasShadow ? style.boxShadow : '');
    return (edges.match(/[\\d.]+px/g) || []).some(edge => isFilling(edge, offsetHeight)) ||
      ['::before', '::after'].map(name => getComputedStyle(element, name)).some(pseudo =>
        isFilling(pseudo.height, offsetHeight) && isFilling(pseudo.width, offsetWidth) && isPainted(pseudo));
  };
  const hides = (ground, color, least) => {
    const { backgroundColor, backgroundImage, webkitBackgroundClip } = getComputedStyle(ground);
    const colors = solidColorsIn(backgroundColor + backgroundImage);
    return colors.length > 0 && !backgroundImage.includes('url(') && webkitBackgroundClip !== 'text' &&
      colors.every(each => contrastOf(color, each) < least);
  };

  const rectsOf = text => {
    const range = document.createRange();
    range.selectNodeContents(text);
    return Array.from(range.getClientRects());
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

    const grounds = new Map();
    const hasGround = element => {
      if (!grounds.has(element)) grounds.set(element, isGround(element));
      return grounds.get(element);
    };
    const groundOf = element =>
      element && !hasGround(element) ? groundOf(element.parentElement) : element;

    texts.forEach((_, element) => {
      // A button can have the colour of the application's links.
      if (colorOf(element) === linkColor) {
        const ground = groundOf(element);
        let around = element;
        while (around && colorOf(around) === linkColor) around = around.parentElement;
        if (ground && around && hides(ground, linkColor, 1.5)) changes.set(element, 'color', colorOf(around));
      }
      if (!isDark || colorOf(element) !== textColor) return;
      let ground = groundOf(element);
      while (ground && hides(ground, textColor, leastContrast)) {
        changes.set(ground, 'background-color', 'transparent');
        changes.set(ground, 'background-image', 'none');
        grounds.set(ground, false);
        ground = groundOf(ground);
      }
    });

    let areas;
    const isAboveSomething = text => {
      areas = areas || [].concat(...all('body *').filter(hasGround).map(ground => Array.from(ground.getClientRects())));
      return rectsOf(text).some(rect => {
        const x = (rect.left + rect.right) / 2;
        const y = (rect.top + rect.bottom) / 2;
        return areas.some(({ bottom, left, right, top }) => x > left && x < right && y > top && y < bottom);
      });
    };
    const unreadable = Array.from(texts.keys()).filter(element => {
      const { color, textShadow, webkitTextStrokeWidth } = getComputedStyle(element);
      return ![textColor, linkColor].includes(color) && contrastOf(color, pageColor) < leastContrast &&
        numbersIn(color)[3] !== 0 && textShadow === 'none' && !parseFloat(webkitTextStrokeWidth) &&
        !groundOf(element) && !texts.get(element).some(isAboveSomething);
    });
    // Each text is judged by itself, so those within an unreadable one keep their colours.
    const kept = [].concat(...unreadable.map(element =>
      Array.from(element.children, child => [child, colorOf(child)])));
    kept.forEach(([element, color]) => changes.set(element, 'color', color));
    unreadable.forEach(element => {
      changes.set(element, 'color', element.closest('a') ? linkColor : textColor);
    });
  };
};`
