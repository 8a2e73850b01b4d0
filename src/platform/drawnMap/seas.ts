import outlines from '../../assets/map/seas.json';
import { onTile, type Tile, type WorldPoint, worldPoint } from './tile';

/** The shore of a sea, or of an island in it. */
type Outline = WorldPoint[];

const WATER = '#cddce8';

export function drawSeas(pen: CanvasRenderingContext2D, tile: Tile) {
  pen.beginPath();
  for (const [first, ...others] of outlinesOn(tile)) {
    if (first) pen.moveTo(...onTile(tile, first));
    for (const point of others) pen.lineTo(...onTile(tile, point));
  }
  pen.fillStyle = WATER;
  pen.fill('evenodd');
}

/** A degree has this many of the steps in which the outlines are written. */
const STEPS = 10_000;

/** Each outline is written as its first point and the way from each point to the next. */
function readOutline(written: string): Outline {
  const ways = written.split(' ').map(Number);
  const points: Outline = [];
  let [longitude, latitude] = [0, 0];
  for (let index = 0; index < ways.length; index += 2) {
    longitude += ways[index] ?? 0;
    latitude += ways[index + 1] ?? 0;
    points.push(worldPoint(latitude / STEPS, longitude / STEPS));
  }
  return points;
}

/** Cuts each corner off, so that a coast looks less like a saw. */
const rounded = (outline: Outline): Outline =>
  outline.flatMap((point, index) => {
    const last = outline.at(index - 1) ?? point;
    return [between(last, point, 0.25), between(last, point, 0.75)];
  });

const between = (one: WorldPoint, other: WorldPoint, share: number): WorldPoint => [
  one[0] + (other[0] - one[0]) * share,
  one[1] + (other[1] - one[1]) * share,
];

const world: Outline[] = outlines.map((written) => rounded(rounded(readOutline(written))));

/** The parts of the outlines on the larger tiles, from which those of the smaller ones are cut. */
const known = new Map<string, Outline[]>();
const LAST_KNOWN_ZOOM = 10;

function outlinesOn({ column, row, zoom }: Tile): Outline[] {
  if (zoom === 0) return world;
  const name = `${zoom}/${column}/${row}`;
  const outlines =
    known.get(name) ??
    outlinesOn({ column: column >> 1, row: row >> 1, zoom: zoom - 1 })
      .map((outline) => {
        const side = 2 ** -zoom;
        const eastern = cut(outline, 0, (x) => x >= column * side, column * side);
        const middle = cut(eastern, 0, (x) => x <= (column + 1) * side, (column + 1) * side);
        const southern = cut(middle, 1, (y) => y >= row * side, row * side);
        return cut(southern, 1, (y) => y <= (row + 1) * side, (row + 1) * side);
      })
      .filter((outline) => outline.length > 0);
  if (zoom <= LAST_KNOWN_ZOOM) known.set(name, outlines);
  return outlines;
}

/** Keeps the part of an outline on one side of a line, and closes it along that line. */
function cut(
  outline: Outline,
  axis: 0 | 1,
  isInside: (value: number) => boolean,
  line: number,
): Outline {
  const kept: Outline = [];
  let last = outline.at(-1);
  for (const point of outline) {
    if (last && isInside(last[axis]) !== isInside(point[axis])) {
      kept.push(between(last, point, (line - last[axis]) / (point[axis] - last[axis])));
    }
    if (isInside(point[axis])) kept.push(point);
    last = point;
  }
  return kept;
}
