import font from '../assets/fonts/page.json';

interface ForeignText {
  styles: string;
  /** Stands in the page as it is: show the page in an `HtmlView`, never in the app's own document. */
  body: string;
}

/** The page around somebody else's HTML, which has the font of the app as 'Nunito Sans'. */
export const foreignText = ({ styles, body }: ForeignText) => `
<html>
<head><style>${font.styles}${styles}</style></head>
<body>
${body}
</body>
</html>`;
