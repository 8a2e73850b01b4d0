import { settings } from '../settings';

interface HtmlPage {
  /** Weights of each font family. They come upright and in italics. */
  fonts: Record<string, number[]>;
  styles: string;
  /** Stands in the page as it is: show the page in an `HtmlView`, never in the app's own document. */
  body: string;
}

/**
 * The page around somebody else's HTML, with fonts of the web-font service. These stand at its end:
 * a page shows nothing that comes after a style sheet on its way.
 */
export function htmlPageWithFonts({ fonts, styles, body }: HtmlPage): string {
  const { stylesheets, files } = settings.webFonts;
  const families = Object.entries(fonts).map(([family, weights]) => {
    const faces = [0, 1].flatMap((italic) => weights.map((weight) => `${italic},${weight}`));
    return `family=${family.replaceAll(' ', '+')}:ital,wght@${faces.join(';')}`;
  });
  return `
<html>
<head>
<link rel="preconnect" href="${stylesheets}">
<link rel="preconnect" href="${files}" crossorigin>
<style>${styles}</style>
</head>
<body>
${body}
<link rel="stylesheet" href="${stylesheets}/css2?${families.join('&amp;')}&amp;display=swap">
</body>
</html>`;
}
