/**
 * A small vocabulary for animations: shapes, groups that move, and layers of them.
 *
 * Everything is listed from back to front. Lengths are units of the animation's own size and
 * moments are its frames.
 */
import svgpath from 'svgpath';

export type Point = readonly [x: number, y: number];

type Easing = readonly [x1: number, y1: number, x2: number, y2: number];

/** The values of one property at the frames that matter; the player draws what lies between. */
interface Motion<Value> {
  easing: Easing;
  values: Readonly<Record<number, Value>>;
}

export type Moving<Value> = Value | Motion<Value>;

interface Placement {
  position?: Moving<Point>;
  /** 1 is the natural size. */
  scale?: Moving<number>;
  /** Degrees, clockwise. */
  rotation?: Moving<number>;
  /** From 0 to 1. */
  opacity?: Moving<number>;
}

interface Line {
  color: string;
  width: number;
  /** The part of the line that is drawn, as fractions of its length. */
  from?: Moving<number>;
  to?: Moving<number>;
  /** Lengths of the dashes and of the gaps between them. */
  dashes?: Point;
  /** How far the dashes have moved towards the start of the line. */
  travelled?: Moving<number>;
}

/** A colour fills the shape ("#rrggbb", or "#rrggbbaa" to let the ground through). */
type Paint = string | Line;

export interface Item {
  ty: string;
  [field: string]: unknown;
}

interface Layer {
  nm: string;
  [field: string]: unknown;
}

/** Sets off gently and arrives gently. */
export const smooth = <Value>(values: Record<number, Value>): Motion<Value> => ({
  easing: [0.45, 0, 0.3, 1],
  values,
});

/** Keeps one speed, as things do that go on beyond the end of a loop. */
export const steady = <Value>(values: Record<number, Value>): Motion<Value> => ({
  easing: [0.33, 0.33, 0.67, 0.67],
  values,
});

export const disc = (radius: number, paint: Paint, at: Point = [0, 0]) =>
  painted([{ ty: 'el', s: still([2 * radius, 2 * radius]), p: still(at) }], paint);

export const box = (size: Point, corner: number, paint: Paint, at: Point = [0, 0]) =>
  painted([{ ty: 'rc', s: still(size), r: still(corner), p: still(at) }], paint);

/** Draws the outlines of an SVG path. */
export const shape = (path: string, paint: Paint) =>
  painted(
    outlines(path).map((outline) => ({ ty: 'sh', ks: still(outline) })),
    paint,
  );

export const group = (children: Item[], placement: Placement = {}): Item => ({
  ty: 'gr',
  it: [...children.toReversed(), { ty: 'tr', ...placed(placement) }],
});

interface LayerOptions extends Placement {
  /** Shows only what lies within this outline, in the layer's own units. */
  within?: string;
  /** The frames between which the layer exists; by default all. */
  frames?: Point;
}

export const layer = (
  name: string,
  children: Item[],
  { within, frames, ...placement }: LayerOptions = {},
): Layer => ({
  ty: 4,
  nm: name,
  ...(frames && { ip: frames[0], op: frames[1] }),
  st: 0,
  ks: placed(placement),
  ...(within && {
    hasMask: true,
    masksProperties: outlines(within).map((outline) => ({
      inv: false,
      mode: 'a',
      pt: still(outline),
      o: still(100),
      x: still(0),
    })),
  }),
  shapes: children.toReversed(),
});

interface Scene {
  name: string;
  size: Point;
  frames: number;
  framesPerSecond: number;
  layers: Layer[];
}

export const animation = ({ name, size, frames, framesPerSecond, layers }: Scene) => ({
  v: '5.7.0',
  nm: name,
  fr: framesPerSecond,
  ip: 0,
  op: frames,
  w: size[0],
  h: size[1],
  assets: [],
  layers: layers
    .toReversed()
    .map((content, index) => ({ ind: index + 1, ip: 0, op: frames, ...content })),
});

function painted(outline: Item[], paint: Paint): Item {
  return { ty: 'gr', it: [...outline, ...coat(paint), { ty: 'tr', ...placed({}) }] };
}

function coat(paint: Paint): Item[] {
  if (typeof paint === 'string') {
    return [{ ty: 'fl', c: still(channels(paint)), o: still(100 * opacityOf(paint)) }];
  }
  const { color, width, from = 0, to = 1, dashes, travelled = 0 } = paint;
  const line = {
    ty: 'st',
    c: still(channels(color)),
    o: still(100 * opacityOf(color)),
    w: still(width),
    lc: 2,
    lj: 2,
    ...(dashes && {
      d: [
        { n: 'd', v: still(dashes[0]) },
        { n: 'g', v: still(dashes[1]) },
        { n: 'o', v: moving(travelled) },
      ],
    }),
  };
  const isWhole = from === 0 && to === 1;
  if (isWhole) return [line];
  const percent = (part: number) => 100 * part;
  return [{ ty: 'tm', s: moving(from, percent), e: moving(to, percent), o: still(0), m: 1 }, line];
}

function placed({ position, scale, rotation, opacity = 1 }: Placement) {
  return {
    ...(position !== undefined && { p: moving(position) }),
    ...(scale !== undefined && { s: moving(scale, (factor) => [100 * factor, 100 * factor]) }),
    ...(rotation !== undefined && { r: moving(rotation) }),
    o: moving(opacity, (part) => 100 * part),
  };
}

function still(value: unknown) {
  return { k: value };
}

function moving<Value extends number | Point>(
  value: Moving<Value>,
  convert: (value: Value) => number | Point = (plain) => plain,
) {
  if (!isMotion(value)) return still(convert(value));
  const [x1, y1, x2, y2] = value.easing;
  const easing = { o: { x: x1, y: y1 }, i: { x: x2, y: y2 } };
  const values = Object.entries(value.values).map(([frame, at]) => ({ frame: Number(frame), at }));
  values.sort((one, other) => one.frame - other.frame);
  const frames = values.map(({ frame, at }, index) => ({
    t: frame,
    s: [convert(at)].flat(),
    ...(index < values.length - 1 && easing),
  }));
  return { k: frames };
}

function isMotion<Value>(value: Moving<Value>): value is Motion<Value> {
  return typeof value === 'object' && value !== null && 'easing' in value;
}

interface Outline {
  /** Whether the outline returns to its start. */
  c: boolean;
  /** The corners, and for each the handles of the curves that arrive and leave. */
  v: Point[];
  i: Point[];
  o: Point[];
}

function outlines(path: string): Outline[] {
  const found: Outline[] = [];
  let outline: Outline = { c: false, v: [], i: [], o: [] };

  const addCorner = (corner: Point, arriving: Point = corner) => {
    outline.v.push(corner);
    outline.i.push(minus(arriving, corner));
    outline.o.push([0, 0]);
  };

  svgpath(path)
    .abs()
    .unarc()
    .unshort()
    .iterate((segment, _index, x, y) => {
      switch (segment[0]) {
        case 'M':
          outline = { c: false, v: [], i: [], o: [] };
          found.push(outline);
          return addCorner([segment[1], segment[2]]);
        case 'L':
          return addCorner([segment[1], segment[2]]);
        case 'H':
          return addCorner([segment[1], y]);
        case 'V':
          return addCorner([x, segment[1]]);
        case 'C':
          outline.o[outline.o.length - 1] = minus([segment[1], segment[2]], [x, y]);
          return addCorner([segment[5], segment[6]], [segment[3], segment[4]]);
        case 'z':
        case 'Z':
          outline.c = true;
          return;
        default:
          throw new Error(`No "${segment[0]}" in the outline ${path}`);
      }
    });
  return found;
}

function minus(end: Point, start: Point): Point {
  return [end[0] - start[0], end[1] - start[1]];
}

function channels(color: string) {
  return [1, 3, 5].map((start) => Number.parseInt(color.slice(start, start + 2), 16) / 255);
}

function opacityOf(color: string) {
  return color.length > 7 ? Number.parseInt(color.slice(7), 16) / 255 : 1;
}
