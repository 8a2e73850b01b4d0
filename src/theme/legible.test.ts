import { underWhiteText } from './underWhiteText';

/** The contrast of white to a colour, as guidelines for readable pages define it. */
function contrastOf(color: string) {
  const [red = 0, green = 0, blue = 0] = (color.match(/\d+/g) ?? []).map((channel) => {
    const share = Number(channel) / 255;
    return share <= 0.04045 ? share / 12.92 : ((share + 0.055) / 1.055) ** 2.4;
  });
  return 1.05 / (0.2126 * red + 0.7152 * green + 0.0722 * blue + 0.05);
}

test.each(['rgb(240,208,48)', '#F0B070', 'white', 'rgb(255,75,255)'])(
  '%s gets just dark enough for white text',
  (color) => {
    const contrast = contrastOf(underWhiteText(color));
    expect(contrast).toBeGreaterThan(3);
    expect(contrast).toBeLessThan(3.2);
  },
);

test.each(['#228B22', 'red', 'rgb(16,144,208)'])('%s is dark enough', (color) => {
  expect(underWhiteText(color)).toBe(color);
});
