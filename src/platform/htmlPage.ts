/**
 * The page of somebody else as a view may show it: with its styles, fonts and pictures, but none of
 * its scripts runs. A script of ours needs to be allowed by name.
 */
export const withoutScripts = (html: string, allowedScript = "'none'") =>
  `<!DOCTYPE html><meta http-equiv="Content-Security-Policy" content="default-src 'none'; style-src 'unsafe-inline' https:; font-src https: data:; img-src https: http: data:; script-src ${allowedScript}">${html}`;

/** A script that makes the call with the `height` of its page, now and whenever that changes. */
export const reportHeight = (call: string) =>
  `new ResizeObserver(() => { const height = document.documentElement.offsetHeight; ${call}; }).observe(document.documentElement);`;
