/** The maps of the web cover the world with squares: one at zoom 0, four times as many each step. */
export interface Tile {
  column: number;
  row: number;
  zoom: number;
}

export const TILE_SIDE = 256;

/** A place on the flat world, which reaches from 0 to 1 eastwards and southwards. */
export type WorldPoint = [x: number, y: number];

export function worldPoint(latitude: number, longitude: number): WorldPoint {
  const angle = (latitude * Math.PI) / 180;
  return [(longitude + 180) / 360, (1 - Math.asinh(Math.tan(angle)) / Math.PI) / 2];
}

/** Where a place lies on a tile, or beside it, in points from the tile's upper left corner. */
export const onTile = ({ column, row, zoom }: Tile, [x, y]: WorldPoint): WorldPoint => [
  (x * 2 ** zoom - column) * TILE_SIDE,
  (y * 2 ** zoom - row) * TILE_SIDE,
];
