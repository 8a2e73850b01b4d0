import { type Coords, GridLayer } from 'leaflet';
import { settings } from '../../settings';
import { writeNames } from './names';
import { drawSeas } from './seas';
import { drawStreets } from './streets';
import { TILE_SIDE, type Tile } from './tile';

/**
 * A quiet map for places without a map service. Coasts and the names of towns are real. The streets are
 * not: developers see them, customers don't.
 */
export const drawnGround = () => new DrawnGround({ tileSize: TILE_SIDE, attribution: SOURCES });

const SOURCES = '© OpenStreetMap, GeoNames';
export const LAND = '#f1f3f6';

class DrawnGround extends GridLayer {
  protected override createTile({ x, y, z }: Coords) {
    const canvas = document.createElement('canvas');
    const sharpness = window.devicePixelRatio;
    canvas.width = canvas.height = TILE_SIDE * sharpness;
    const pen = canvas.getContext('2d');
    if (!pen) return canvas;

    pen.scale(sharpness, sharpness);
    pen.fillStyle = LAND;
    pen.fillRect(0, 0, TILE_SIDE, TILE_SIDE);
    const tile: Tile = { column: x, row: y, zoom: z };
    if (settings.buildEnvironment !== 'prod') drawStreets(pen, tile);
    drawSeas(pen, tile);
    writeNames(pen, tile);
    return canvas;
  }
}
