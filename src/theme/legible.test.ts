/*
 * Checks legible from the outside, with a contrast formula that does not share its code.
 * contrastOf follows the two-part sRGB curve, whereas legible reckons with a plain power of 2.2,
 * so agreement between them is a real test of the result. The first table holds colours that must
 * be darkened, and their shade has to land in a narrow band. The second holds colours that must
 * come back untouched.
 */
import { legible } from './legible';

/** The contrast of white to a colour, as guidelines for readable pages define it. */
function contrastOf(color: string) {
  // Reads decimal channels in the order red, green, blue, as in 'rgb(240,208,48)', the form in
  // which legible returns a darkened colour. Hex colours do not fit: '#ffb94a' would yield the
  // single number 94. A channel that is not found counts as 0.
  const [red = 0, green = 0, blue = 0] = (color.match(/\d+/g) ?? []).map((channel) => {
    const share = Number(channel) / 255;
    // Undoes the sRGB encoding. Channels up to 10 take the straight part, since 10 / 255 is about
    // 0.039, and those from 11 on the power curve. The ends stay put: 0 gives 0 and 255 gives 1.
    return share <= 0.04045 ? share / 12.92 : ((share + 0.055) / 1.055) ** 2.4;
  });
  // The three weights add up to 1, so white gives 1.05 / 1.05 = 1, the least contrast, and black
  // 1.05 / 0.05 = 21, the greatest.
  return 1.05 / (0.2126 * red + 0.7152 * green + 0.0722 * blue + 0.05);
}

// The inputs cover hex, rgb and a named colour, as legible leaves the parsing to processColor.
// White starts from a contrast of 1 with three equal channels, and the last colour has two
// channels that are equally strong.
test.each(['#ffb94a', '#79cc81', 'rgb(240,208,48)', 'white', 'rgb(255,75,255)'])(
  '%s gets just dark enough',
  (color) => {
    const contrast = contrastOf(legible(color));
    // The lower bound is the contrast at which legible stops darkening. It has to hold by this
    // formula too, although legible uses another curve and rounds its channels down.
    expect(contrast).toBeGreaterThan(4.7);
    // The upper bound keeps the shade close to the original colour. Without it plain black, with
    // its contrast of 21, would pass as well.
    expect(contrast).toBeLessThan(4.9);
  },
);

test.each(['#547307', '#75339b', 'rgb(16,100,200)'])('%s is dark enough', (color) => {
  // legible hands back the string it was given, in its own notation. A hex colour turned into the
  // equal rgb(...) would fail here, even though it looks the same.
  expect(legible(color)).toBe(color);
});
