interface ForeignPage {
  html: string;
  /** A secret of the view and its page. The scripts of the page don't know it, so none of them runs. */
  permission: string;
  /** The function that hands something to the app, as the page must write it. */
  tell: string;
}

/**
 * The page of somebody else as a view may show it: with its styles, fonts and pictures, and with a
 * script of ours that tells the page's height, now and whenever that changes, and the address of a
 * pressed link. The page itself goes nowhere: without this tag it could, and nobody had to press.
 */
export const foreignPage = ({ html, permission, tell }: ForeignPage) => `<!DOCTYPE html>
<meta http-equiv="Content-Security-Policy" content="default-src 'none'; style-src 'unsafe-inline' https:; font-src https: data:; img-src https: http: data:; script-src 'nonce-${permission}'; form-action 'none'">
<meta name="viewport" content="width=device-width, initial-scale=1.0">
<script nonce="${permission}">
const tell = ${tell};
const page = document.documentElement;
new ResizeObserver(() => tell(page.offsetHeight)).observe(page);
addEventListener('click', (event) => {
  const link = event.composedPath().find((element) => element.href);
  if (!link) return;
  event.preventDefault();
  tell(link.href.baseVal ?? link.href);
});
</script>
${html
  .replaceAll(/<meta/gi, '<x-meta')
  // Nobody hears of links in parts of a page that are closed.
  .replaceAll(/shadowrootmode/gi, 'shadowrootmode=open x-')}`;
