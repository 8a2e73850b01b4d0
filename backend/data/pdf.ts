/** Places of the Turkish letters that the standard encoding lacks. */
const turkishLetters: Record<string, number> = {
  ğ: 0x80,
  Ğ: 0x81,
  ı: 0x82,
  İ: 0x83,
  ş: 0x84,
  Ş: 0x85,
};

const encoding =
  '<< /Type /Encoding /BaseEncoding /WinAnsiEncoding' +
  ' /Differences [128 /gbreve /Gbreve /dotlessi /Idotaccent /scedilla /Scedilla] >>';

/** A page with a title and rows of a name and a value, as the insurer's documents are. */
export function pdf(title: string, rows: [name: string, value: string][]) {
  const drawing = [
    '0.06 0.6 1 rg 0 792 595 50 re f 1 g',
    written('Bold', 18, 40, 810, 'Velmira Sigorta'),
    '0.13 0.17 0.25 rg',
    written('Bold', 16, 40, 740, title),
    ...rows.flatMap(([name, value], row) => [
      written('Regular', 11, 40, 700 - row * 22, name),
      written('Bold', 11, 220, 700 - row * 22, value),
    ]),
  ].join('\n');

  return assembled([
    '<< /Type /Catalog /Pages 2 0 R >>',
    '<< /Type /Pages /Kids [3 0 R] /Count 1 >>',
    '<< /Type /Page /Parent 2 0 R /MediaBox [0 0 595 842] /Contents 4 0 R' +
      ' /Resources << /Font << /Regular 5 0 R /Bold 6 0 R >> >> >>',
    `<< /Length ${drawing.length} >>\nstream\n${drawing}\nendstream`,
    `<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica /Encoding ${encoding} >>`,
    `<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica-Bold /Encoding ${encoding} >>`,
  ]);
}

const written = (font: 'Regular' | 'Bold', size: number, x: number, y: number, text: string) =>
  `BT /${font} ${size} Tf ${x} ${y} Td <${hex(text)}> Tj ET`;

const hex = (text: string) =>
  Array.from(text, (letter) =>
    (turkishLetters[letter] ?? letter.charCodeAt(0)).toString(16).padStart(2, '0'),
  ).join('');

/** A PDF ends with a table that says at which byte each of its objects begins. */
function assembled(objects: string[]) {
  let file = '%PDF-1.4\n';
  const starts = objects.map((object, index) => {
    const start = file.length;
    file += `${index + 1} 0 obj\n${object}\nendobj\n`;
    return `${String(start).padStart(10, '0')} 00000 n \n`;
  });
  const size = objects.length + 1;
  return Buffer.from(
    `${file}xref\n0 ${size}\n0000000000 65535 f \n${starts.join('')}` +
      `trailer\n<< /Size ${size} /Root 1 0 R >>\nstartxref\n${file.length}\n%%EOF\n`,
    'latin1',
  );
}
