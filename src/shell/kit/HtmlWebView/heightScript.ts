/** Defines `reportHeight`, which tells the application how high the page is. */
export const heightScript = `
  let wasResized = false;
  let echoes = 0;
  addEventListener('resize', () => {
    wasResized = true;
    setTimeout(() => { wasResized = false; });
  });
  const reportHeight = () => {
    const { body } = document;
    // A phone's web view does not scroll, but its body can.
    if (root.scrollWidth > root.clientWidth) {
      root.style.overflowX = 'hidden';
      body.style.overflowX = 'auto';
    }
    if (body.style.overflowX) {
      // A body that scrolls cuts off what hangs over its lower edge, so it gets that much padding.
      body.style.paddingBottom = '';
      const { paddingBottom } = getComputedStyle(body);
      const overhang = body.scrollHeight - body.clientHeight;
      body.style.paddingBottom = 'calc(' + paddingBottom + ' + ' + overhang + 'px)';
    }
    // A page that grows with its own frame would grow for ever, so only the first few such changes are reported.
    echoes = wasResized ? echoes + 1 : 0;
    if (echoes > 3) return;
    window.ReactNativeWebView.postMessage(String(Math.max(body.scrollHeight, root.offsetHeight)));
  };
`
