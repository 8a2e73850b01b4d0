/*
 * Composes the pictures of campaigns as SVG from a collection of drawings and turns them into PNG
 * bytes. A request names a kind and a name: a story is looked up among the scenes and put together
 * in layers, while an icon is a single drawing taken straight from the collection. Both place
 * their drawings with the same function, and finished pictures stay in a map, so that each is
 * drawn again only after a restart.
 */
import type { Drawing } from '../../scripts/pictures/drawings.ts';

/** A drawing of the collection, with its middle and its size in a picture of 400 by 800. */
type Thing = [name: string, x: number, y: number, size: number, turn?: number];

/**
 * Coordinates are those of a canvas 400 wide and 800 high, with y growing downwards.
 */
interface Scene {
  /**
   * The bottom colour is reached at 80 percent of the height, at y = 640, and fills the rest.
   */
  sky: [top: string, bottom: string];
  /**
   * One colour serves both ranges of hills; the farther one is drawn at 55 percent opacity and so
   * looks paler.
   */
  hills: string;
  /**
   * Drawn in this order, so a later thing covers an earlier one: the red heart has to follow the
   * speech balloon it lies on.
   */
  things: Thing[];
  /** Lines of a poster that speaks for itself. */
  words?: string[];
}

/** The texts of a story stand in the upper half: its sky is empty. */
const scenes: Record<string, Scene> = {
  drive: {
    sky: ['#0b6fc2', '#8fd0ff'],
    hills: '#2fae7b',
    things: [
      ['sun', 325, 540, 90],
      ['evergreen-tree', 60, 560, 120],
      ['evergreen-tree', 350, 575, 90],
      ['automobile', 205, 630, 270],
    ],
  },
  rescue: {
    sky: ['#3a2f87', '#f59a6c'],
    hills: '#51407f',
    things: [
      ['crescent-moon', 60, 535, 80],
      ['glowing-star', 330, 500, 40],
      ['evergreen-tree', 345, 565, 110],
      ['pickup-truck', 190, 625, 270],
    ],
  },
  poster: {
    sky: ['#1099ff', '#0b4fa8'],
    hills: '#073b82',
    words: ['Yola çıkmadan', 'kaskona bak!'],
    things: [
      ['shield', 200, 400, 250],
      ['automobile', 200, 425, 150],
      ['sparkles', 335, 290, 70],
      ['evergreen-tree', 50, 640, 100],
      ['evergreen-tree', 350, 655, 120],
    ],
  },
  gift: {
    sky: ['#7b3fe4', '#ff8fb1'],
    hills: '#5b2bb5',
    things: [
      ['balloon', 60, 470, 90, -8],
      ['balloon', 345, 460, 100, 8],
      ['party-popper', 75, 575, 110],
      ['coin', 330, 590, 90],
      ['wrapped-gift', 205, 600, 230],
    ],
  },
  friends: {
    sky: ['#c2337f', '#ffc27a'],
    hills: '#8f2468',
    things: [
      ['speech-balloon', 205, 480, 110],
      ['red-heart', 205, 473, 42],
      ['woman-medium', 125, 610, 200],
      ['man-medium-light', 285, 620, 200],
    ],
  },
  backpack: {
    sky: ['#b3472b', '#ffc46b'],
    hills: '#7d2f1f',
    things: [
      ['flashlight', 75, 590, 110, -20],
      ['backpack', 205, 580, 240],
      ['radio', 335, 640, 100],
    ],
  },
  water: {
    sky: ['#066a86', '#8fe3e8'],
    hills: '#0b5268',
    things: [
      ['droplet', 315, 500, 60],
      ['droplet', 175, 540, 230],
      ['canned-food', 310, 630, 150],
      ['bread', 75, 670, 110],
    ],
  },
  light: {
    sky: ['#10204f', '#5166b8'],
    hills: '#0a1536',
    things: [
      ['glowing-star', 60, 520, 40],
      ['glowing-star', 335, 530, 56],
      ['flashlight', 190, 560, 240, -30],
      ['battery', 325, 640, 100],
    ],
  },
  medicine: {
    sky: ['#187a5b', '#b7ecc0'],
    hills: '#0f5c43',
    things: [
      ['adhesive-bandage', 90, 560, 130, -12],
      ['stethoscope', 215, 580, 210],
      ['pill', 335, 640, 90],
    ],
  },
  home: {
    sky: ['#1d7fae', '#ffd9a0'],
    hills: '#4c9a4f',
    things: [
      ['sun', 345, 510, 80],
      ['deciduous-tree', 55, 570, 140],
      ['house-with-garden', 215, 590, 290],
      ['sunflower', 355, 680, 70],
    ],
  },
  smile: {
    sky: ['#0f8f8a', '#c4f5e5'],
    hills: '#0b6e6b',
    things: [
      ['sparkles', 325, 480, 80],
      ['toothbrush', 320, 610, 150],
      ['tooth', 180, 580, 250],
    ],
  },
  call: {
    sky: ['#7a1f3d', '#f2845c'],
    hills: '#4f1229',
    things: [
      ['warning', 75, 640, 100],
      ['mobile-phone', 190, 570, 260, -8],
      ['locked', 315, 640, 110],
    ],
  },
  pets: {
    sky: ['#b0641a', '#ffe3a3'],
    hills: '#6d9a3b',
    things: [
      ['paw-prints', 310, 500, 60],
      ['bone', 210, 715, 80],
      ['dog', 130, 600, 220],
      ['cat', 300, 620, 170],
    ],
  },
  travel: {
    sky: ['#0a6fd1', '#ffd6a5'],
    hills: '#e2b266',
    things: [
      ['airplane', 325, 510, 110],
      ['beach-with-umbrella', 150, 610, 230],
      ['luggage', 325, 640, 120],
    ],
  },
  points: {
    sky: ['#22307e', '#8c7bff'],
    hills: '#141d52',
    things: [
      ['coin', 70, 520, 70],
      ['coin', 330, 490, 100],
      ['trophy', 200, 590, 240],
    ],
  },
  sport: {
    sky: ['#1a5fb4', '#9be7c4'],
    hills: '#2d8b57',
    things: [
      ['sun', 325, 530, 90],
      ['evergreen-tree', 60, 560, 120],
      ['bicycle', 200, 610, 270],
    ],
  },
};

/**
 * Keyed by kind and name, because an icon and a story may share a name. Nothing is ever removed.
 */
const drawn = new Map<string, Uint8Array<ArrayBuffer>>();

/** The picture of a story, or the icon of a campaign. Nothing where there is no such picture. */
export async function campaignPicture(kind: string, name: string) {
  // The slash keeps the two parts apart, as in "story/drive".
  const key = `${kind}/${name}`;
  // Two first requests at the same time both draw the picture; the later result simply replaces an
  // equal one.
  const picture = drawn.get(key) ?? (await draw(kind, name));
  // Misses are not stored, so requests for unknown names cannot make the map grow.
  if (picture) drawn.set(key, picture);
  return picture;
}

/**
 * Gives undefined for an unknown kind, scene or icon, which the caller passes on as "no such
 * picture".
 */
async function draw(kind: string, name: string) {
  // Imported here and not at the top, so the drawing code loads only when a first picture is
  // needed. Later calls get the loaded modules.
  const { MissingDrawing, take } = await import('../../scripts/pictures/drawings.ts');
  const { drawPng } = await import('../../scripts/pictures/render.ts');
  const scene = scenes[name];
  // A story without a scene goes on to the check of the kind below and ends as undefined.
  if (kind === 'story' && scene) {
    // Stands outside the try: a scene that names a drawing missing from the collection is a
    // mistake in the table above, and its error reaches the caller.
    return new Uint8Array(drawPng(story(scene, take), 400, 800, 2));
  }
  if (kind !== 'icon') return undefined;
  try {
    // The middle is (100, 100) and the size 200, so the longer side of the icon fills the square.
    return new Uint8Array(drawPng(place(take(name), 100, 100, 200), 200, 200, 1));
  } catch (error) {
    // The name of an icon comes from the request, so a missing drawing is an ordinary answer.
    // Other errors are thrown on.
    if (error instanceof MissingDrawing) return undefined;
    throw error;
  }
}

/**
 * Layers go from back to front: sky, pale circles, far hills, near hills, things, words. Lines of
 * words are 46 apart, so two of them stand at y = 190 and 236. The function take is handed in
 * because its module is loaded only inside draw.
 */
const story = ({ sky, hills, things, words = [] }: Scene, take: (name: string) => Drawing) => `
  <linearGradient id="sky" x2="0" y2="1">
    <stop stop-color="${sky[0]}"/><stop offset=".8" stop-color="${sky[1]}"/>
  </linearGradient>
  <rect width="400" height="800" fill="url(#sky)"/>
  <g fill="#fff" fill-opacity=".09">
    <circle cx="200" cy="560" r="190"/><circle cx="200" cy="560" r="270"/><circle cx="200" cy="560" r="360"/>
  </g>
  <path fill="${hills}" fill-opacity=".55" d="M0 640C90 570 170 600 250 625S360 610 400 580V800H0Z"/>
  <path fill="${hills}" d="M0 690C80 650 160 670 230 690S350 690 400 660V800H0Z"/>
  ${things.map(([name, x, y, size, turn]) => place(take(name), x, y, size, turn)).join('')}
  ${words.map((line, at) => `<text x="200" y="${190 + at * 46}" text-anchor="middle" font-family="Nunito Sans" font-weight="800" font-size="38" fill="#fff">${line}</text>`).join('')}`;

/** Draws it around a point, as large as fits into a square of this size. */
function place({ svg, box }: Drawing, x: number, y: number, size: number, turn = 0) {
  // The longer side decides, so the drawing keeps its proportions: a box of 100 by 50 at size 200
  // is scaled by 2 and covers 200 by 100.
  const scale = size / Math.max(box.width, box.height);
  // The shift that brings the middle of the box to the origin. A box that starts at x = 10 and is
  // 100 wide gives -60.
  const middle = `${-box.x - box.width / 2} ${-box.y - box.height / 2}`;
  // SVG applies these from right to left: centre, scale, turn, then move to the point. Turning
  // before the centring would swing the drawing around its corner.
  return `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${scale}) translate(${middle})">${svg}</g>`;
}
