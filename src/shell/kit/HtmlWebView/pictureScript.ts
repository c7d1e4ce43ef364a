/** Defines `mendPictures`, which lets pictures shrink in their shape, but not to nothing. */
export const pictureScript = `
  // What is not displayed tells the sizes that an editor has set, and not what comes of them.
  const readSetSizes = element => {
    const { cssText } = element.style;
    element.style.display = 'none';
    const { margin, maxWidth, position, width } = getComputedStyle(element);
    element.style.cssText = cssText;
    return { margin, maxWidth, position, width };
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
  const keepRoom = (columns, width) => {
    const [{ parentElement: row, style }] = columns;
    if (getComputedStyle(row).justifyContent === 'center') row.style.justifyContent = 'safe center';
    if (!/^(auto|0px)$/.test(getComputedStyle(columns[0]).minWidth) || canScroll(row)) return;
    const share = 80 / (1 + columns.reduce((count, column) => count * countPicturesBeside(column), 1));
    style.minWidth = 'min(' + width + 'px, ' + share + 'vw)';
  };
  const isStretched = picture =>
    getComputedStyle(picture).alignSelf === 'auto' &&
    /normal|stretch/.test(getComputedStyle(picture.parentElement).alignItems);
  const keepShape = ({ style }) => {
    const { height, width } = style;
    const [unit, widthUnit] = [height, width].map(size => size.replace(/[\\d.]+/, ''));
    if (!width || unit !== widthUnit || unit === '%') return;
    const aspectRatio = parseFloat(width) + '/' + parseFloat(height);
    Object.assign(style, { aspectRatio, height: 'auto', maxHeight: height });
  };

  const mendPicture = picture => {
    const { style } = picture;
    const columns = findColumns(picture);
    picture.toggleAttribute('data-in-row', columns.length > 0);
    const { margin, maxWidth, position, width } = readSetSizes(picture);
    if (columns.length) {
      const set = [maxWidth, width].filter(size => size.endsWith('px')).map(parseFloat);
      const others = [100, picture.naturalWidth || 100, Number(picture.getAttribute('width')) || 100];
      keepRoom(columns, Math.min(...(set.length ? set : others)));
      if (isStretched(picture)) style.alignSelf = 'flex-start';
    }
    // A picture that is moved out of its box is cropped on purpose.
    const isMoved = position === 'absolute' || margin.includes('-');
    if (isMoved && width !== 'auto' && maxWidth.includes('%')) style.maxWidth = 'none';
    if (maxWidth.endsWith('px')) style.maxWidth = 'min(' + maxWidth + ', 100%)';
    keepShape(picture);
    // A dot is stretched to a line.
    if (picture.naturalHeight === 1)
      Object.assign(style, { height: style.height || picture.getAttribute('height') + 'px', objectFit: 'fill' });
  };
  // The largest picture of a column comes first, and gives it its minimal width.
  const mendPictures = () =>
    [...document.images].sort((one, other) => other.naturalWidth - one.naturalWidth).forEach(mendPicture);
`
