import { foreignText } from '../foreignText';

const htmlTags = '<span> <p> <br> <ul> <li> <h1> <h2> <h3> <h4> <h5>'.split(' ');

const styles = `
body { background: transparent; margin: 0 }
h1, h2, h3, h4, h5, h6, h7, li, p, span, a { color: white; font: 14px 'Nunito Sans', sans-serif }`;

/** The page that shows a campaign's details, or nothing when they are plain text. */
export const itemDetailCtrl = (detail: string | null | undefined): string | undefined =>
  detail && htmlTags.some((tag) => detail.includes(tag))
    ? foreignText({ styles, body: detail })
    : undefined;
