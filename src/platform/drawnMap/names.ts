/*
 * Chooses which place names fit on the map at a zoom step and writes them onto a tile's canvas.
 * Places are held as world points, and names are accepted in order of importance, each only if it
 * keeps clear of those before it.
 */
import provinces from '../../assets/map/towns.json';
import { onTile, TILE_SIDE, type Tile, type WorldPoint, worldPoint } from './tile';

interface Name {
  text: string;
  place: WorldPoint;
  isCity: boolean;
}

const pointOf = ([latitude = 0, longitude = 0]: number[]) => worldPoint(latitude, longitude);

export const towns = Object.values(provinces).flatMap((province) =>
  Object.entries<number[]>(province.towns).map(([text, position]) => ({
    text,
    place: pointOf(position),
    isCity: false,
  })),
);

/** They keep their names where those of smaller ones would lie too near. */
const largest = [
  'İstanbul',
  'Ankara',
  'İzmir',
  'Bursa',
  'Antalya',
  'Konya',
  'Adana',
  'Şanlıurfa',
  'Gaziantep',
  'Diyarbakır',
  'Kayseri',
  'Samsun',
  'Van',
  'Erzurum',
  'Trabzon',
];

/**
 * İstanbul gets (0 + 16) % 16 = 0 and Trabzon 14; a city that is not listed has index -1 and gets
 * 15, behind them all.
 */
const rank = (city: string) => (largest.indexOf(city) + largest.length + 1) % (largest.length + 1);

const cities = Object.entries(provinces)
  .map(([text, { position }]) => ({ text, place: pointOf(position), isCity: true }))
  .sort((one, other) => rank(one.text) - rank(other.text));

/** The names that a zoom step has room for, the larger places first. */
export function namesAt(zoom: number): Name[] {
  const wanted = zoom < 5 ? [] : zoom < 8 ? cities : [...cities, ...towns];
  const shown: Name[] = [];
  for (const name of wanted) {
    if (name.text !== 'Merkez' && !shown.some((other) => overlap(name, other, zoom))) {
      shown.push(name);
    }
  }
  return shown;
}

/**
 * Names collide only if they are too near both across and down. Each zoom step doubles the
 * distances, so a name dropped at one step may fit at the next.
 */
function overlap(one: Name, other: Name, zoom: number) {
  const scale = TILE_SIDE * 2 ** zoom;
  return (
    Math.abs(one.place[0] - other.place[0]) * scale < NAME_WIDTH &&
    Math.abs(one.place[1] - other.place[1]) * scale < NAME_HEIGHT
  );
}

const NAME_WIDTH = 90;
const NAME_HEIGHT = 28;

/**
 * Kept for each zoom step, since neighbouring tiles must agree on the names for one that crosses
 * their edge to be whole.
 */
const known = new Map<number, Name[]>();

export function writeNames(pen: CanvasRenderingContext2D, tile: Tile) {
  const names = known.get(tile.zoom) ?? namesAt(tile.zoom);
  known.set(tile.zoom, names);

  pen.textAlign = 'center';
  pen.textBaseline = 'middle';
  pen.lineJoin = 'round';
  pen.lineWidth = 3;
  pen.strokeStyle = 'rgba(255, 255, 255, 0.8)';
  for (const { text, place, isCity } of names) {
    const [x, y] = onTile(tile, place);
    // A name may reach into the next tile, which then writes the rest of it.
    const isNear =
      Math.abs(x - TILE_SIDE / 2) < TILE_SIDE && Math.abs(y - TILE_SIDE / 2) < TILE_SIDE;
    if (!isNear) continue;
    pen.font = `${isCity ? 13 : 12}px NunitoSans-SemiBold, sans-serif`;
    pen.fillStyle = isCity ? '#5b6578' : '#7f899b';
    // The pale outline goes first, or it would cover the letters.
    pen.strokeText(text, x, y);
    pen.fillText(text, x, y);
  }
}
