import { htmlPageWithFonts } from '../htmlPageWithFonts';

const htmlTags = '<span> <p> <br> <ul> <li> <h1> <h2> <h3> <h4> <h5>'.split(' ');

const fonts = {
  'Open Sans': [300, 400, 500, 600, 700, 800],
  Roboto: [100, 300, 400, 500, 700, 900],
};

const styles = `
body { background: transparent; margin: 0 }
h1, h2, h3, h4, h5, h6, h7, li, p, span, a { color: white; font: 14px 'Open Sans', sans-serif }`;

/** The page that shows a campaign's details, or nothing when they are plain text. */
export const itemDetailCtrl = (detail: string | null | undefined): string | undefined =>
  detail && htmlTags.some((tag) => detail.includes(tag))
    ? htmlPageWithFonts({ fonts, styles, body: detail })
    : undefined;
