/**
 * Defines `mendColors`, which makes texts readable that an editor has coloured for another ground, or
 * not at all. The browser tells what shows, wherever a colour comes from.
 */
export const colorScript = `
  const pixel = document.createElement('canvas').getContext('2d', { willReadFrequently: true });
  const known = new Map();
  // Returns what shows of a colour in front of another. The canvas reads any way to write a colour.
  const lay = (color, behind) => {
    const pair = color + ' on ' + behind;
    if (known.has(pair)) return known.get(pair);
    [behind, color].forEach(each => {
      pixel.fillStyle = each;
      pixel.fillRect(0, 0, 1, 1);
    });
    const channels = [...pixel.getImageData(0, 0, 1, 1).data].slice(0, 3);
    const [red, green, blue] = channels.map(value => (value / 255) ** 2.2);
    known.set(pair, { css: 'rgb(' + channels + ')', luminance: 0.2126 * red + 0.7152 * green + 0.0722 * blue });
    return known.get(pair);
  };
  const read = color => lay(color, '#fff');
  const readPageColor = name => read(getComputedStyle(root).getPropertyValue('--page-' + name).trim());
  const isTransparent = color => /^rgba.* 0\\)$/.test(color);
  const isDark = ({ luminance }) => luminance < 0.45;

  // Returns the colours behind the text of an element.
  const findGrounds = ({ backgroundColor, backgroundImage, webkitBackgroundClip }, behind) => {
    if (webkitBackgroundClip === 'text') return behind;
    // A picture can have any colour.
    if (backgroundImage.includes('url(')) return ['#000', '#fff'].map(read);
    const gradient = backgroundImage.match(/\\b(rgba?|(ok)?l(ab|ch)|color)\\([^()]+\\)/g);
    if (isTransparent(backgroundColor) && !gradient) return behind;
    const grounds = behind.map(({ css }) => lay(backgroundColor, css));
    return gradient ? gradient.map(color => lay(color, grounds[0].css)) : grounds;
  };
  const hasText = ({ childNodes }) =>
    [...childNodes].some(({ data, nodeType }) => nodeType === Node.TEXT_NODE && data.trim());
  // Returns the elements with a text of their own, the outer ones first.
  const findTexts = () => {
    const groundsOf = new Map([[root, [readPageColor('ground')]]]);
    return [...document.querySelectorAll('body, body *')].map(element => {
      const style = getComputedStyle(element);
      const behind = groundsOf.get(element.parentElement);
      const grounds = findGrounds(style, behind);
      groundsOf.set(element, grounds);
      return { element, grounds, hasOwnGround: grounds !== behind, style };
    }).filter(({ element, style }) => style.display !== 'none' && hasText(element));
  };

  const isFilledWithGround = ({ style }) => isTransparent(style.webkitTextFillColor);
  const isPageItself = ({ css }) => css === readPageColor('ground').css;
  const isUnreadable = ({ grounds, style: { color } }) => {
    const hasLowContrast = grounds.some(ground => {
      const lights = [ground.luminance, lay(color, ground.css).luminance];
      const contrast = (Math.max(...lights) + 0.05) / (Math.min(...lights) + 0.05);
      return contrast < (ground.luminance < 0.3 ? 3.5 : 1.95);
    });
    // Links and headings in the edition's colour keep it on the page itself.
    return hasLowContrast && !(grounds.every(isPageItself) && read(color).css === readPageColor('primary').css);
  };
  const needsWhitePage = text => isFilledWithGround(text) ||
    (isUnreadable(text) && (text.grounds.some(isPageItself) || !text.grounds.some(isDark)));
  const mendText = text => {
    if (isFilledWithGround(text) || !isUnreadable(text)) return;
    const { element, grounds, hasOwnGround, style } = text;
    const isPale = read(style.color).luminance > 0.49;
    const edge = '0 0 1px ' + (isPale ? '#000' : '#fff');
    if (grounds.every(isDark)) element.style.color = '#fff';
    else if (!grounds.some(isDark) && (hasOwnGround || !isPale)) element.style.color = '#000';
    else if (style.textShadow === 'none') element.style.textShadow = [edge, edge, edge].join();
  };

  const mendColors = () => {
    const isDarkPage = isDark(readPageColor('ground'));
    const needsSheet = isDarkPage && findTexts().some(needsWhitePage);
    root.classList.toggle('sheet', needsSheet);
    // The phone can be in dark mode all the same, for which some editors set colours of their own.
    if (!isDarkPage || needsSheet) replaceInStyles(/prefers-color-scheme\\s*:\\s*dark/gi, 'max-width: 0');
    findTexts().forEach(mendText);
  };
`
