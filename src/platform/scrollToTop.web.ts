/** Browsers only scroll what shows: a page behind another one begins at its top when it is back. */
export function scrollToTop(page: object) {
  if (!(page instanceof Element)) return;
  const sight = new ResizeObserver(() => {
    if (page.clientHeight === 0) return;
    page.scrollTop = 0;
    sight.disconnect();
  });
  sight.observe(page);
}
