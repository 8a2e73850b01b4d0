import { towns } from './names';
import { onTile, type Tile, type WorldPoint } from './tile';

/** A net of streets: its meshes are as wide as a tile of the given zoom. */
interface Net {
  mesh: number;
  fromZoom: number;
  colour: string;
  /** In points, at the zoom from which the net is drawn. */
  width: number;
  onlyInTowns: boolean;
}

const nets: Net[] = [
  { mesh: 18, fromZoom: 14, colour: '#fff', width: 1, onlyInTowns: true },
  { mesh: 16, fromZoom: 12, colour: '#fff', width: 1, onlyInTowns: true },
  { mesh: 13, fromZoom: 9, colour: '#e3e7ed', width: 1, onlyInTowns: false },
];

export function drawStreets(pen: CanvasRenderingContext2D, tile: Tile) {
  const near = towns.filter(({ place }) => distance(place, centreOf(tile)) < 2 * TOWN_RADIUS);
  pen.lineCap = 'round';
  for (const net of nets) {
    if (tile.zoom >= net.fromZoom) drawNet(pen, tile, net, near);
  }
}

function drawNet(pen: CanvasRenderingContext2D, tile: Tile, net: Net, near: typeof towns) {
  const meshes = 2 ** (net.mesh - tile.zoom);
  const isBuiltUp = (place: WorldPoint) =>
    !net.onlyInTowns || near.some((town) => distance(town.place, place) < TOWN_RADIUS);

  pen.beginPath();
  for (
    let column = Math.floor(tile.column * meshes) - 1;
    column <= (tile.column + 1) * meshes;
    column++
  ) {
    for (let row = Math.floor(tile.row * meshes) - 1; row <= (tile.row + 1) * meshes; row++) {
      const crossing = crossingAt(column, row, net.mesh);
      if (!isBuiltUp(crossing)) continue;
      const [x, y] = onTile(tile, crossing);
      for (const [next, isOpen] of [
        [crossingAt(column + 1, row, net.mesh), chance(column, row, 3) > 0.15],
        [crossingAt(column, row + 1, net.mesh), chance(column, row, 4) > 0.15],
      ] as const) {
        if (!isOpen) continue;
        pen.moveTo(x, y);
        pen.lineTo(...onTile(tile, next));
      }
    }
  }
  pen.strokeStyle = net.colour;
  pen.lineWidth = net.width + (tile.zoom - net.fromZoom) * 1.2;
  pen.stroke();
}

/** Crossings lie a little beside the corners of an even net, the same way each time. */
const crossingAt = (column: number, row: number, mesh: number): WorldPoint => [
  (column + 0.6 * chance(column, row, 1)) / 2 ** mesh,
  (row + 0.6 * chance(column, row, 2)) / 2 ** mesh,
];

/** A number from 0 to 1 that looks random, but is the same for the same place. */
function chance(column: number, row: number, purpose: number) {
  const mixed = Math.sin(column * 12.9898 + row * 78.233 + purpose * 37.719) * 43758.5453;
  return mixed - Math.floor(mixed);
}

/** About four kilometres in Turkey. */
const TOWN_RADIUS = 1.3e-4;

const distance = (one: WorldPoint, other: WorldPoint) =>
  Math.hypot(one[0] - other[0], one[1] - other[1]);

const centreOf = ({ column, row, zoom }: Tile): WorldPoint => [
  (column + 0.5) / 2 ** zoom,
  (row + 0.5) / 2 ** zoom,
];
