/** Defines functions that fit tables and what floats into the page, and give texts the room that they need. */
export const boxScript = `
  const findWideTables = () => [...document.querySelectorAll('table')].filter(table => {
    const { left, right } = table.getBoundingClientRect();
    return (left < 0 || right > root.clientWidth) && !canScroll(table.parentElement);
  });
  const narrowPaddings = cell => ['paddingLeft', 'paddingRight'].forEach(side => {
    if (parseFloat(getComputedStyle(cell)[side]) > 60) cell.style[side] = '10vw';
  });
  // Newsletters are tables within tables, each as wide as on a computer. What is hidden has no width yet.
  const narrowTables = () => {
    const wide = findWideTables();
    const tables = [...document.querySelectorAll('table')].filter(table =>
      table.offsetWidth && wide.some(each => each.contains(table)));
    const widths = tables.map(table => 'min(' + table.offsetWidth + 'px, 100%)');
    tables.forEach(({ rows, style }, index) => {
      Object.assign(style, { minWidth: 0, tableLayout: 'auto', width: widths[index] });
      [...rows].flatMap(({ cells }) => [...cells]).forEach(narrowPaddings);
    });
  };
  const letWideTablesScroll = () => findWideTables().forEach(table => {
    if (table.parentElement.closest('table')) return;
    const scroller = document.createElement('div');
    scroller.style.overflowX = 'auto';
    table.replaceWith(scroller);
    scroller.appendChild(table);
  });

  // What floats leaves no room for a text beside it if it is nearly as wide as the page.
  const stopWideFloats = () => {
    const floats = [...document.querySelectorAll('body *')].filter(element =>
      getComputedStyle(element).float !== 'none' && element.offsetWidth > 0.6 * root.clientWidth);
    floats.forEach(element => {
      const { display } = getComputedStyle(element);
      if (!readSetSizes(element).width.includes('%')) Object.assign(element.style, { display, float: 'none' });
    });
  };

  // Large letters would overlap in lines that are as high as those of the text around them. Drop caps float.
  const spreadLines = () => [...document.querySelectorAll('body *')].filter(hasText).forEach(element => {
    const { float, fontSize, lineHeight } = getComputedStyle(element);
    if (float === 'none' && parseFloat(lineHeight) < parseFloat(fontSize)) element.style.lineHeight = 1.2;
  });

  // On a phone, a text has more lines, and would run out of a coloured box with a fixed height. A box that
  // grows can make the one around it too low. One with nothing but a space is a line.
  const growLowBoxes = () => {
    const low = [...document.querySelectorAll('body *')].flatMap(element => {
      const { backgroundColor, backgroundImage, height, overflowY } = getComputedStyle(element);
      const hasGround = !isTransparent(backgroundColor) || backgroundImage !== 'none';
      const isLow = overflowY === 'visible' && element.scrollHeight > element.clientHeight + 4;
      const isLine = !element.childElementCount && !element.textContent.trim();
      return hasGround && isLow && !isLine && element.style.height !== 'auto' ? [[element.style, height]] : [];
    });
    low.forEach(([style, minHeight]) => Object.assign(style, { height: 'auto', minHeight }));
    if (low.some(([{ height }]) => height === 'auto')) growLowBoxes();
  };
`
