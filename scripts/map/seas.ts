type Point = [longitude: number, latitude: number];

interface Seas {
  geometries: { coordinates: Point[][][] }[];
}

/** Ten thousand steps to a degree: about ten metres. */
const STEPS = 10_000;

/**
 * The outlines of the seas, and of the islands in them. Each is a text of numbers: the longitude
 * and latitude of its first point, then how far each next point lies from the one before.
 */
export const seaOutlines = ({ geometries }: Seas): string[] =>
  geometries
    .flatMap(({ coordinates }) => coordinates.flat())
    .map(simplified)
    .filter((ring) => ring.length > 3)
    .map(written);

/** The coasts of Turkey are kept as they are; the farther away, the coarser. In degrees. */
function tolerance([longitude, latitude]: Point) {
  const within = (west: number, south: number, east: number, north: number) =>
    longitude > west && longitude < east && latitude > south && latitude < north;
  if (within(25.5, 35.5, 45, 42.5)) return 0.0004;
  if (within(15, 28, 55, 50)) return 0.03;
  return 0.25;
}

/** Leaves out points that lie close enough to the line between those that stay. */
function simplified(ring: Point[]): Point[] {
  const [first, last] = [ring[0], ring.at(-1)];
  if (!first || !last || ring.length < 3) return ring;
  const farthest = ring
    .map((point, index) => ({ index, distance: fromLine(point, first, last) / tolerance(point) }))
    .reduce((one, other) => (other.distance > one.distance ? other : one));
  if (farthest.distance <= 1) return [first, last];
  return [
    ...simplified(ring.slice(0, farthest.index + 1)).slice(0, -1),
    ...simplified(ring.slice(farthest.index)),
  ];
}

function fromLine([x, y]: Point, [x1, y1]: Point, [x2, y2]: Point) {
  const [width, height] = [x2 - x1, y2 - y1];
  const length = width ** 2 + height ** 2;
  const along = length && Math.min(1, Math.max(0, ((x - x1) * width + (y - y1) * height) / length));
  return Math.hypot(x - x1 - along * width, y - y1 - along * height);
}

function written(ring: Point[]): string {
  const steps = ring.map((point) => point.map((degrees) => Math.round(degrees * STEPS)));
  return steps
    .flatMap((point, index) => point.map((value, axis) => value - (steps[index - 1]?.[axis] ?? 0)))
    .join(' ');
}
