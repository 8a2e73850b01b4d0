/*
 * Builds a set of small pictures on a field 32 wide and 32 high, once, when the module loads. Many
 * come from `take`, which gets a name and often a table from one colour to another; others are
 * written out as SVG and pass through `draw`. Pictures of several parts go through `over`, and
 * functions such as `paintedCar` or `badge` give one shape several colours. The constants are made
 * from top to bottom, so one that others use, such as `house`, `page`, `woman` or `crack`, has to
 * stand above them. The exported functions draw anew at each call, since their caller picks the
 * colours.
 */
import { bank, groups, insurer } from './colours.ts';
import { type Drawing, draw, mirrored, moved, rimmed, take } from './drawings.ts';

/** The things that our pictures show, in the house's colours. */

const lawn = { '#00f397': '#8fd8a0' };

/**
 * The car of the insurer, that of the bank and the one on the tow truck share these two keys, so
 * they differ in nothing but the colours handed in.
 */
function paintedCar(paint: string, lamp: string): Drawing {
  return take('automobile', { '#f8312f': paint, '#ca0b4a': lamp });
}

/**
 * `lawn` is spread first: a key repeated after it would win. Here the keys differ, so all three
 * replacements are handed on.
 */
function gardenHouse(roof: string): Drawing {
  return take('house-with-garden', { ...lawn, '#f8312f': roof, '#00d26a': '#5fbf7a' });
}

function paintedPlane(wings: string, window: string): Drawing {
  return take('airplane', { '#0084ce': wings, '#00a6ed': window });
}

/**
 * The third colour is the same for each cup, so bronze, silver and gold need only a metal and its
 * shade.
 */
function cup(metal: string, shade: string): Drawing {
  return take('trophy', { '#ffb02e': metal, '#d3883e': shade, '#6d4534': insurer.ink });
}

/** A white mark on a round ground. */
function badge(colour: string, mark: string): Drawing {
  // The ground comes first, or it would hide the mark. The mark is stroked without a fill, so an
  // open path such as that of a tick stays a line and doesn't become a filled triangle.
  return draw(
    `<circle cx="16" cy="16" r="14" fill="${colour}"/><path fill="none" stroke="#fff" stroke-width="3.5" stroke-linecap="round" stroke-linejoin="round" d="${mark}"/>`,
  );
}

/**
 * SVG paints in the order of the text, so the last layer lies on top. A string goes in as raw
 * markup, a drawing by its `svg`. The result is a drawing again and can itself be a layer.
 */
function over(...layers: (Drawing | string)[]): Drawing {
  return draw(layers.map((layer) => (typeof layer === 'string' ? layer : layer.svg)).join(''));
}

/**
 * Five rays run from the point 16,14 and two lines join them. No stroke width is set here: the
 * crack takes that of the group around it, or SVG's default of 1 where there is none, as on
 * `brokenWindow`.
 */
const crack =
  '<path fill="none" stroke="#fff" stroke-linejoin="round" stroke-linecap="round" d="M16 14L11 8M16 14L22 7M16 14L25 17M16 14L18 24M16 14L8 19M13 10.5L19.5 10M11.5 17L17 20L21.5 15.7"/>';

export const car = paintedCar(insurer.primary, insurer.deep);
export const bankCar = paintedCar(bank.primary, bank.accent);
export const scooter = take('motor-scooter');
export const fuelPump = take('fuel-pump', { '#f8312f': insurer.primary });
export const truck = take('delivery-truck', {
  '#ff822d': insurer.primary,
  '#ca0b4a': insurer.deep,
});
/**
 * The car is the second layer, so it stands in front of the truck that carries it.
 */
export const towTruck = over(
  take('pickup-truck', { '#f8312f': groups.vehicle }),
  moved(paintedCar(insurer.primary, insurer.deep), 14.8, 2.6, 0.5),
);
/**
 * The crack is squeezed to fit the windscreen: its centre 16,14 lands at 8 + 16 × .5 = 16 and 9.8
 * + 14 × .36 = 14.84. The scale thins the lines too, which is why the group doubles their width: 2
 * × .5 leaves 1 across.
 */
export const crackedCar = over(
  take('oncoming-automobile', { '#f8312f': insurer.primary }),
  `<g transform="translate(8 9.8) scale(.5 .36)" stroke-width="2">${crack}</g>`,
);

export const house = take('house', { ...lawn, '#f8312f': insurer.primary });
export const blueHouse = gardenHouse(insurer.primary);
export const bankHouse = gardenHouse(bank.primary);
/**
 * The water covers the foot of the house, so it has to follow it. Its upper edge is four arcs of
 * 7.5 each, which lead from x = 1 to x = 31; another number or width of arcs would miss the right
 * side, where the edge turns down.
 */
export const floodedHouse = over(
  house,
  `<path fill="${insurer.primary}" d="M1 23c2.5-2.5 5-2.5 7.5 0s5 2.5 7.5 0s5-2.5 7.5 0s5 2.5 7.5 0V29a2 2 0 0 1-2 2H3a2 2 0 0 1-2-2Z"/><path fill="none" stroke="#fff" stroke-width="1.2" stroke-linecap="round" d="M4 27c1.5-1.3 3-1.3 4.5 0s3 1.3 4.5 0s3-1.3 4.5 0s3 1.3 4.5 0s3-1.3 4.5 0"/>`,
);
/** The earth shakes under it. */
export const shakenHouse = over(
  `<g transform="rotate(-7 16 27) translate(1.6 1.2) scale(.9)">${house.svg}</g>`,
  `<path fill="none" stroke="${insurer.ink}" stroke-width="1.5" stroke-linejoin="round" stroke-linecap="round" d="M1 28.5H8L10.5 25.5L13.5 31L17 26L20 30.5L22.5 28.5H31"/>`,
);
export const office = take('office-building');
export const hospital = take('hospital', { '#bb1d80': insurer.deep, '#d4c1ee': insurer.light });
/**
 * The crack keeps its full size here, and its centre lies a little above the middle of the window.
 */
export const brokenWindow = over(take('window'), crack);
export const sofa = take('couch-and-lamp');
export const television = take('television');
export const door = take('door');
export const bath = take('bathtub');

export const trafficLight = take('vertical-traffic-light', { '#1c1c1c': insurer.navy });
export const globe = take('globe-showing-europe-africa');
export const plane = paintedPlane(insurer.primary, insurer.deep);
export const bankPlane = paintedPlane(bank.primary, bank.accent);
export const luggage = take('luggage');
export const map = take('world-map');
export const umbrella = take('umbrella', { '#8d65c5': groups.other, '#433b6b': '#5b69c4' });
/**
 * The hole shares the centre 16,12.5 with the round head, whose radius is 10.5. The tip is at
 * 16,30, so that is the point to lay on a place.
 */
export const marker = draw(
  `<path fill="${insurer.primary}" d="M16 2a10.5 10.5 0 0 1 10.5 10.5C26.5 20 19 27 16 30C13 27 5.5 20 5.5 12.5A10.5 10.5 0 0 1 16 2Z"/><circle cx="16" cy="12.5" r="4.3" fill="#fff"/>`,
);

/**
 * The screen's markup comes last and lies over the display. Nothing clips it, so it has to keep
 * within the display by itself: from 9.3 to 22.7 across and from 3.8 to 28.2 down.
 */
function phoneWith(screen: string): Drawing {
  return draw(
    `<rect x="8" y="1.5" width="16" height="29" rx="3.2" fill="${insurer.navy}"/><rect x="9.3" y="3.8" width="13.4" height="24.4" rx="1.6" fill="${insurer.light}"/>${screen}`,
  );
}

/**
 * The order is that of the places on the screen, three to a row from the top left.
 */
const apps = ['#fff', groups.vehicle, groups.health, groups.residence, '#fff', groups.other];
export const phone = phoneWith(
  apps
    .map((colour, at) => {
      // The fifth icon, at = 4, stands in column 1 of row 1: x = 10.9 + 3.9 = 14.8 and y = 7 + 4.2
      // = 11.2. The third column ends at 21.1, just where the bar below ends. Four rows fit above
      // that bar, so at most twelve icons.
      const [x, y] = [10.9 + (at % 3) * 3.9, 7 + Math.floor(at / 3) * 4.2];
      return `<rect x="${x}" y="${y}" width="2.4" height="2.4" rx=".7" fill="${colour}"/>`;
    })
    .join('') +
    `<rect x="10.9" y="22.8" width="10.2" height="3.2" rx="1.6" fill="${insurer.primary}"/>`,
);

/**
 * The band ends at x = 9.6 and x = 22.4, the middles of the two ear pads, which are drawn later
 * and cover its ends. The numbers are fitted to the head of `callCentreAgent`; another figure
 * would need others.
 */
const headset = `<path fill="none" stroke="${insurer.primary}" stroke-width="1.3" stroke-linecap="round" d="M9.6 10.5a6.4 7.8 0 0 1 12.8 0M9.8 13.5q.4 3.4 3.9 3.6"/><rect x="8.3" y="9.6" width="2.6" height="4.6" rx="1.3" fill="${insurer.deep}"/><rect x="21.1" y="9.6" width="2.6" height="4.6" rx="1.3" fill="${insurer.deep}"/>`;
export const callCentreAgent = over(take('woman-office-worker-light'), headset);
export const receiver = take('telephone-receiver', {
  '#f8312f': insurer.primary,
  '#bb1d80': insurer.deep,
});
export const expert = take('man-office-worker-light');
export const driver = take('man-pilot-light');
export const mechanic = take('woman-mechanic-light');
export const courier = take('man-biking-light');
export const woman = take('woman-light');
/**
 * Each figure overlaps the ones before it, so the child comes last. The two in front go through
 * `rimmed`, the man at the back doesn't.
 */
export const family = over(
  moved(take('man-light'), 0, 0, 0.6),
  moved(rimmed(woman), 12.5, 0, 0.6),
  moved(rimmed(take('child-light')), 8, 13.5, 0.5),
);
export const writer = take('writing-hand-light');
export const stopHand = take('raised-hand-light');
/**
 * Both colours of the figure become the same blue, which leaves one flat shape. The square behind
 * it fills the whole field.
 */
export const nobody = over(
  `<rect width="32" height="32" fill="#d5ebff"/>`,
  moved(take('bust-in-silhouette', { '#321b41': '#5db6fb', '#533566': '#5db6fb' }), 2.5, 5.95, 0.9),
);
/** Of the chat. */
export const assistant = over(
  `<circle cx="16" cy="16" r="16" fill="${insurer.light}"/>`,
  moved(take('robot', { '#f8312f': insurer.deep, '#cdc4d6': '#fff' }), 5.6, 5.2, 0.65),
);
/**
 * The dots take their fill from the group. They stand 6 apart, with the second in the middle of
 * the field.
 */
export const speechBalloon = over(
  take('speech-balloon', { '#9b9b9b': insurer.deep }),
  `<g fill="${insurer.deep}"><circle cx="10" cy="15" r="2"/><circle cx="16" cy="15" r="2"/><circle cx="22" cy="15" r="2"/></g>`,
);
/**
 * The mask has to lie over the figure and the eyes over the mask. The eyes stand 2.7 to either
 * side of the middle, 16.
 */
export const thief = over(
  take('bust-in-silhouette'),
  '<rect x="9" y="8" width="14" height="4.6" rx="2.3" fill="#fff"/><circle cx="13.3" cy="10.3" r="1.2" fill="#321b41"/><circle cx="18.7" cy="10.3" r="1.2" fill="#321b41"/>',
);

export const shield = take('shield', { '#00a6ed': insurer.primary });
export const bankShield = take('shield', { '#00a6ed': bank.primary, '#aeddff': bank.light });
export const tick = badge(insurer.primary, 'M9.5 16.5L14 21L22.5 12');
/**
 * The same mark as in `tick`: whoever reshapes one has to reshape the other.
 */
export const greenTick = badge('#2fbf71', 'M9.5 16.5L14 21L22.5 12');
export const cross = badge('#fb5252', 'M11 11L21 21M21 11L11 21');
export const upload = badge(insurer.primary, 'M16 22.5V10M10.5 15L16 9.5L21.5 15');
export const warning = take('warning', { '#000': insurer.ink });
export const stopSign = take('stop-sign');

export const page = take('page-facing-up');
export const folder = take('open-file-folder');
export const clipboard = take('clipboard');
export const receipt = take('receipt', { '#d3d3d3': '#e3e7f2', '#9b9b9b': insurer.greyBlue });
/**
 * The path needs no `fill="none"`, as straight strokes enclose no area. The label starts at x = 3,
 * near the left edge of the field.
 */
export const pdf = over(
  page,
  '<rect x="3" y="17" width="20" height="9" rx="2" fill="#fb5252"/><path stroke="#fff" stroke-width="1.6" stroke-linecap="round" d="M7 20.2H19M7 23H15"/>',
);

/** A square code to scan, with its corner marks. */
function squareCode(left: number, top: number, cell: number): string {
  // Seven rows of seven cells, where "1" is a dark one. Three corners hold a ring of 3 by 3, the
  // fourth doesn't. The pattern is fixed, so each call draws the same code, only elsewhere or in
  // another size.
  const rows = ['1110111', '1010101', '1110111', '0001000', '1110101', '1010110', '1110011'];
  // A dark cell becomes a closed square: the first one of `registration` is "M17.5
  // 13.5h1.2v1.2h-1.2z". A light cell gives an empty text, which vanishes in the join. The cell
  // has to be above zero, since a minus sign is written before it for the way back.
  const cells = rows.flatMap((row, y) =>
    [...row].map((filled, x) =>
      filled === '1' ? `M${left + x * cell} ${top + y * cell}h${cell}v${cell}h-${cell}z` : '',
    ),
  );
  return `<path fill="${insurer.navy}" d="${cells.join('')}"/>`;
}

/** The vehicle's registration paper. */
export function registration(colour: string): Drawing {
  // The colour goes to the border and the band at the top, whose corners follow the radius of 2.5
  // of the sheet. The code is 7 × 1.2 = 8.4 wide, so it ends at 25.9, inside the right edge at 30.
  return draw(
    `<rect x="2" y="6" width="28" height="20" rx="2.5" fill="#fff" stroke="${colour}" stroke-width="1.2"/><path d="M2 8.5A2.5 2.5 0 0 1 4.5 6H27.5A2.5 2.5 0 0 1 30 8.5V10.5H2Z" fill="${colour}"/><path stroke="#b9c3da" stroke-width="1.4" stroke-linecap="round" d="M5.5 14.5H13.5M5.5 18H13.5M5.5 21.5H11"/>${squareCode(17.5, 13.5, 1.2)}`,
  );
}

/**
 * The code is 7 × 1.1 = 7.7 wide on a white square of 10.8. Half of what remains is 1.55, so it
 * starts at 10.6 + 1.55 = 12.15. Whoever changes the cell has to work out the start again.
 */
export const scanner = phoneWith(
  `<rect x="10.6" y="10.6" width="10.8" height="10.8" rx="1" fill="#fff"/>${squareCode(12.15, 12.15, 1.1)}<path fill="none" stroke="${insurer.primary}" stroke-width="1.1" stroke-linecap="round" stroke-linejoin="round" d="M10.6 12.6V10.6H12.6M19.4 10.6H21.4V12.6M21.4 19.4V21.4H19.4M12.6 21.4H10.6V19.4"/>`,
);

/**
 * The card is drawn first and the wallet over it, so only its top from 4.5 to 8.5 shows. The flap
 * reaches 1 beyond the wallet's right edge, and its button comes last.
 */
export const wallet = draw(
  `<rect x="6.5" y="4.5" width="18" height="12" rx="2" fill="${groups.vehicle}"/><rect x="2.5" y="8.5" width="26" height="19.5" rx="4" fill="${insurer.primary}"/><path fill="${insurer.deep}" d="M19.5 14.5H29.5V22H19.5a3.75 3.75 0 0 1 0-7.5Z"/><circle cx="20" cy="18.25" r="1.6" fill="#fff"/>`,
);
export const coin = take('coin');
export const scales = take('balance-scale');
export const rise = take('chart-increasing', { '#e1d8ec': '#c9e6ff', '#b4acbc': '#fff' });
export const gift = take('wrapped-gift');
export const partyPopper = take('party-popper');
export const balloon = take('balloon', {
  '#f8312f': insurer.primary,
  '#ff8687': insurer.light,
  '#ca0b4a': insurer.deep,
});
export const coupon = take('ticket', { '#f9c23c': insurer.primary, '#d3883e': '#ffffff' });
/**
 * Differs from `coupon` in the main colour alone, which turns grey.
 */
export const expiredCoupon = take('ticket', { '#f9c23c': '#ced0dd', '#d3883e': '#ffffff' });

/** A sign of thin lines, like the icons of the app. */
const lines = (shapes: string, colour: string = insurer.primary, width = 2.2) =>
  draw(
    `<g fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round">${shapes}</g>`,
  );
export const letterSign = lines(
  '<rect x="3" y="6.5" width="26" height="19" rx="2"/><path d="M3.5 8L16 18.5L28.5 8"/>',
);
/**
 * Hands in a colour of its own but no width, so its lines stay as thick as those of `letterSign`.
 */
export const cancelSign = lines(
  '<circle cx="16" cy="16" r="12"/><path d="M12 12l8 8M20 12l-8 8"/>',
  '#e02f2f',
);

/** Two sheets, one over the other. */
const sheets = (mark = '') =>
  lines(
    `<path d="M21 7.5V6a3 3 0 0 0-3-3H6a3 3 0 0 0-3 3v12a3 3 0 0 0 3 3h1.5"/><rect x="11" y="11" width="18" height="18" rx="3"/>${mark}`,
    insurer.primary,
    2.6,
  );
export const copySign = sheets();
/**
 * The tick lies within the front sheet, which spans 11 to 29 both ways. The outline is that of
 * `copySign`, so the two differ in the tick alone.
 */
export const copiedSign = sheets('<path d="M16 20.5l3 3l5.5-6"/>');
export const star = take('glowing-star');
export const crown = take('crown');
export const seedling = take('seedling');
export const bronzeCup = cup('#d99a66', '#b3733f');
export const silverCup = cup('#c3cbd9', '#98a3b8');
export const goldCup = cup('#ffb94a', '#e09422');

/** A coin of one colour that carries a number of points. */
export function medal(colour: string, edge: string): Drawing {
  // The edge is what the smaller disc leaves of the larger one: 15.5 - 12.5 = 3 all round. The
  // number isn't drawn here, only the ground for it.
  return draw(
    `<circle cx="16" cy="16" r="15.5" fill="${edge}"/><circle cx="16" cy="16" r="12.5" fill="${colour}"/>`,
  );
}

/** Tells how far a car has been driven. */
export const mileometer = draw(
  `<circle cx="16" cy="16" r="14.5" fill="${insurer.navy}"/><circle cx="16" cy="16" r="12" fill="#fff"/><g fill="none" stroke-width="2.6"><path stroke="${groups.health}" d="M9.6 21.4A8.4 8.4 0 0 1 11.8 8.7"/><path stroke="${groups.vehicle}" d="M11.8 8.7A8.4 8.4 0 0 1 20.2 8.7"/><path stroke="#fb5252" d="M20.2 8.7A8.4 8.4 0 0 1 22.4 21.4"/></g><path fill="none" stroke="${insurer.ink}" stroke-width="1.8" stroke-linecap="round" d="M16 16L11.6 12.4"/><circle cx="16" cy="16" r="2" fill="${insurer.ink}"/><rect x="11.2" y="20.6" width="9.6" height="4" rx="1.2" fill="${insurer.primary}"/>`,
);

export const calendar = take('spiral-calendar');
export const clock = take('alarm-clock');
export const hourglass = take('hourglass-not-done');
export const key = take('key');
export const parcel = take('package');
export const label = take('label');
export const lens = take('magnifying-glass-tilted-left');
export const gear = take('gear', { '#b4acbc': insurer.greyBlue, '#998ea4': insurer.ink });
export const camera = take('camera');
export const tools = take('hammer-and-wrench');
export const wrench = take('wrench');
export const drops = take('sweat-droplets');
export const fire = take('fire');
export const bulb = take('light-bulb');
export const plug = take('electric-plug');
export const bell = take('bell');
export const plaster = take('adhesive-bandage');
export const skis = take('skis');
export const microbe = take('microbe');
export const stethoscope = take('stethoscope');
export const crutch = take('crutch', { '#7167a4': insurer.primary });
export const backpack = take('backpack', { '#f8312f': insurer.primary });
export const books = take('books');
export const heart = take('red-heart');
export const laptop = take('laptop');
export const bag = take('handbag');
export const lift = take('elevator');
export const eye = take('eye');
export const glasses = take('glasses');
export const tooth = take('tooth');
export const pill = take('pill');
export const apple = take('red-apple');
export const brain = take('brain');
export const petCard = take('credit-card', { '#00a6ed': groups.pet });
export const dog = take('dog');
export const cat = mirrored(
  take('cat', { '#f3ad61': '#b4bbd0', '#d3883e': '#8a92ad', '#ffdea7': '#e9ecf5' }),
);
export const hands = take('handshake', {
  '#ffc83d': '#f8cfae',
  '#f59f00': '#e3a67d',
  '#d67d00': '#b9754c',
});
export const bluePiece = take('puzzle-piece', { '#c3ef3c': bank.primary, '#d3d3d3': bank.light });
export const pinkPiece = take('puzzle-piece', { '#c3ef3c': bank.accent, '#d3d3d3': '#ffb3d2' });

/** An arrow to the right, drawn as a line. */
export function arrow(colour: string, width = 2.5): Drawing {
  // The shaft ends at 26,16, where the two strokes of the head meet, so a change of length has to
  // move both.
  return draw(
    `<path fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round" d="M6 16H26M18 8L26 16L18 24"/>`,
  );
}

/**
 * At 0.6 the arrow's field measures 19.2, and (32 - 19.2) / 2 = 6.4 puts it in the middle. Its
 * stroke of 3 shrinks along with it, to 1.8.
 */
export const nextButton = over(
  `<circle cx="16" cy="16" r="16" fill="${insurer.primary}"/>`,
  moved(arrow('#fff', 3), 6.4, 6.4, 0.6),
);
