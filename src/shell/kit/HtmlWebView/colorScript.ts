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
  const isWhite = ({ luminance }) => luminance > 0.94;
  const isPageItself = ({ css }) => css === readPageColor('ground').css;

  // Returns the colours behind the text of an element.
  const findGrounds = (style, behind) => {
    const { backgroundColor, backgroundImage, backgroundRepeat, backgroundSize } = style;
    if (style.webkitBackgroundClip === 'text') return behind;
    const hasPicture = backgroundImage.includes('url(');
    const isIcon = backgroundRepeat === 'no-repeat' && !/%|cover|contain/.test(backgroundSize) &&
      !style.backgroundPosition.startsWith('50%');
    // A picture can have any colour. An icon stands beside the text.
    if (hasPicture && !isIcon) return ['#000', '#fff'].map(read);
    const gradient = !hasPicture && backgroundImage.match(/\\b(rgba?|(ok)?l(ab|ch)|color)\\([^()]+\\)/g);
    if (isTransparent(backgroundColor) && !gradient) return behind;
    const grounds = behind.map(({ css }) => lay(backgroundColor, css));
    if (!gradient) return grounds;
    // Some gradients only draw a line below the text.
    const isPart = backgroundRepeat !== 'repeat' && /\\d/.test(backgroundSize.replace(/\\b100%/g, ''));
    return gradient.map(color => lay(color, grounds[0].css)).concat(isPart ? grounds : []);
  };
  // A list item colours its number or dot, even if all of its text is in other elements.
  const hasText = ({ childNodes, localName }) => localName === 'li' ||
    [...childNodes].some(({ data, nodeType }) => nodeType === Node.TEXT_NODE && data.trim());
  // Returns the elements with a text of their own, the outer ones first, in the colours that their editor has set.
  const findTexts = () => {
    const layers = new Map([[null, { grounds: [readPageColor('ground')] }]]);
    return [...document.querySelectorAll('html, body, body *')].map(element => {
      const style = getComputedStyle(element);
      const behind = layers.get(element.parentElement);
      const grounds = findGrounds(style, behind.grounds);
      const layer = grounds === behind.grounds ? behind : {
        grounds,
        isGroundSetByText: hasText(element),
        bringsWhitePage: grounds.every(isWhite) && (behind.bringsWhitePage || behind.grounds.every(isPageItself)),
      };
      layers.set(element, layer);
      const { color, textShadow, webkitTextFillColor } = style;
      return { ...layer, color, element, isFilledWithGround: isTransparent(webkitTextFillColor), textShadow };
    }).filter(({ element }) => hasText(element));
  };

  const isUnreadable = ({ color, grounds }) => {
    const hasLowContrast = grounds.some(ground => {
      const lights = [ground.luminance, lay(color, ground.css).luminance];
      const contrast = (Math.max(...lights) + 0.05) / (Math.min(...lights) + 0.05);
      return contrast < (ground.luminance < 0.3 ? 3.5 : 1.95);
    });
    // Links and headings in the edition's colour keep it on the page itself.
    return hasLowContrast && !(grounds.every(isPageItself) && read(color).css === readPageColor('primary').css);
  };
  const needsWhitePage = text => {
    const { element, grounds, isFilledWithGround } = text;
    // The browser itself makes fields white.
    const isPasted = text.bringsWhitePage && !element.matches('option, textarea');
    const isLost = isUnreadable(text) && (grounds.some(isPageItself) || !grounds.some(isDark));
    return (isFilledWithGround || isPasted || isLost) && element.getClientRects().length > 0;
  };
  const chooseLook = text => {
    const { color, grounds, isFilledWithGround, isGroundSetByText, textShadow } = text;
    if (isFilledWithGround || !isUnreadable(text)) return { color, textShadow };
    if (grounds.every(isDark)) return { color: '#fff', textShadow };
    const isPale = read(color).luminance > 0.49;
    if (!grounds.some(isDark) && (isGroundSetByText || !isPale)) return { color: '#000', textShadow };
    // Something else can lie between the text and its ground, such as a picture.
    const edge = '0 0 1px ' + (isPale ? '#000' : '#fff');
    return { color, textShadow: textShadow === 'none' ? [edge, edge, edge].join() : textShadow };
  };
  // A text also takes what has mended the text around it, which can be wrong for its own ground.
  const mendText = text => {
    const shown = getComputedStyle(text.element);
    const { color, textShadow } = chooseLook(text);
    if (shown.color !== color) text.element.style.color = color;
    if (shown.textShadow !== textShadow) text.element.style.textShadow = textShadow;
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
