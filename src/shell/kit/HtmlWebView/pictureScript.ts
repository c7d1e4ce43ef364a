/** Defines `mendPictures`, which lets pictures shrink in their shape, but not to nothing. */
export const pictureScript = `
  // What is not displayed tells the sizes that an editor has set, and not what comes of them.
  const readHidden = (elements, read) => {
    const styles = elements.map(({ style }) => style.cssText);
    elements.forEach(({ style }) => { style.display = 'none'; });
    const found = elements.map(read);
    elements.forEach(({ style }, index) => { style.cssText = styles[index]; });
    return found;
  };
  const readSizes = picture => {
    const { margin, maxWidth, position, width } = getComputedStyle(picture);
    const set = [maxWidth, width].filter(size => size.endsWith('px')).map(parseFloat);
    return {
      // A picture that is moved out of its box is cropped on purpose.
      isCropped: width !== 'auto' && (position === 'absolute' || margin.includes('-')) && maxWidth.includes('%'),
      maxWidth,
      picture,
      wanted: set.length ? Math.min(...set) : Math.min(100, picture.naturalWidth || 100),
    };
  };
  const letShrink = ({ isCropped, maxWidth, picture }) => {
    const { style } = picture;
    // A dot is stretched to a line.
    if (picture.naturalHeight === 1)
      Object.assign(style, { height: style.height || picture.getAttribute('height') + 'px', objectFit: 'fill' });
    if (isCropped) style.maxWidth = 'none';
    if (maxWidth.endsWith('px')) style.maxWidth = 'min(' + maxWidth + ', 100%)';
    const { height, width } = style;
    const [unit, widthUnit] = [height, width].map(size => size.replace(/[\\d.]+/, ''));
    if (!width || unit !== widthUnit || unit === '%') return;
    const aspectRatio = parseFloat(width) + '/' + parseFloat(height);
    Object.assign(style, { aspectRatio, height: 'auto', maxHeight: height });
  };

  const isColumn = element =>
    getComputedStyle(element).display === 'table-cell' ||
    getComputedStyle(element.parentElement).display.endsWith('flex');
  // Returns the cells of tables and the children of flex boxes around an element, the innermost first.
  const findColumns = element =>
    element === document.body ? [] : [element].filter(isColumn).concat(findColumns(element.parentElement));
  const countPicturesBeside = ({ parentElement }) =>
    getComputedStyle(parentElement).flexWrap === 'nowrap'
      ? parentElement.querySelectorAll(':scope > :is(img, :has(img))').length
      : 1;
  // What stands beside a picture would squeeze it if its column had no minimal width.
  const keepRoom = ({ picture, wanted }) => {
    const columns = findColumns(picture);
    const [{ parentElement: row, style }] = columns;
    if (getComputedStyle(row).justifyContent === 'center') row.style.justifyContent = 'safe center';
    if (!/^(auto|0px)$/.test(getComputedStyle(columns[0]).minWidth) || canScroll(row)) return;
    const share = 80 / (1 + columns.reduce((count, column) => count * countPicturesBeside(column), 1));
    style.minWidth = 'min(' + wanted + 'px, ' + share + 'vw)';
  };
  const isStretched = picture =>
    getComputedStyle(picture).alignSelf === 'auto' &&
    /normal|stretch/.test(getComputedStyle(picture.parentElement).alignItems);

  const mendPictures = () => {
    const pictures = [...document.images];
    const inRows = pictures.filter(picture => findColumns(picture).length);
    inRows.forEach(picture => picture.toggleAttribute('data-in-row', true));
    inRows.filter(isStretched).forEach(({ style }) => { style.alignSelf = 'flex-start'; });
    const sizes = readHidden(pictures, readSizes);
    sizes.forEach(letShrink);
    // The widest picture of a column comes first, and gives it its minimal width.
    sizes
      .filter(({ picture }) => picture.matches('[data-in-row]'))
      .sort((one, other) => other.wanted - one.wanted)
      .forEach(keepRoom);
  };
`
