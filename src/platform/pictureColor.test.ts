/*
 * Checks, on mocked pixels, which colour wins and that it is kept by key.
 */
import { pictureColor } from './pictureColor';
import { picturePixels } from './picturePixels';

jest.mock('./picturePixels');

const WHITE = [255, 255, 255, 255];
const GREY = [120, 110, 130, 255];
const RED = [200, 20, 20, 255];
const LIKE_RED = [210, 30, 10, 255];
const BLUE = [10, 10, 220, 255];
const FAINT_BLUE = [10, 10, 220, 60];

// In the second row both reds round to one colour and weigh 180 + 200 + 200 = 580, against 420 for
// blue.
test.each([
  ['the one that covers most', [WHITE, WHITE, WHITE, RED, RED, BLUE], 'rgb(208,16,16)'],
  ['with its shades', [RED, LIKE_RED, LIKE_RED, BLUE, BLUE], 'rgb(208,16,16)'],
  ['not one that shines through', [FAINT_BLUE, FAINT_BLUE, RED], 'rgb(208,16,16)'],
  ['the same green for all without any', [WHITE, GREY], '#228B22'],
])('the colour that stands out: %s', async (name, pixels, color) => {
  // The row's name is also the cache key, so two rows of one name would share a colour.
  jest.mocked(picturePixels).mockResolvedValue(Uint8Array.from(pixels.flat()));
  expect(await pictureColor('https://example/icon.png', name)).toBe(color);
});

test('campaigns of one title share a colour', async () => {
  jest.mocked(picturePixels).mockResolvedValueOnce(Uint8Array.from(RED));
  const first = await pictureColor('https://example/one.png', 'title');
  // The key is known by now, so these pixels are not asked for.
  jest.mocked(picturePixels).mockResolvedValueOnce(Uint8Array.from(BLUE));
  expect(await pictureColor('https://example/other.png', 'title')).toBe(first);
});
