import provinces from '../../src/assets/map/towns.json' with { type: 'json' };

export interface Position {
  lat: number;
  lng: number;
}

const known: Record<string, { position: number[]; towns: Record<string, number[]> }> = provinces;

const read = ([lat = 0, lng = 0]: number[] = []): Position => ({ lat, lng });

export const positionOfCity = (city: string) => read(known[city]?.position);
export const positionOfTown = (city: string, town: string) => read(known[city]?.towns[town]);

/** Nobody tells where the parts of a town are, so they lie on a spiral around its middle. */
export function positionInTown({ lat, lng }: Position, index: number): Position {
  const distance = 0.006 * Math.sqrt(index);
  return {
    lat: lat + distance * Math.sin(2.4 * index),
    lng: lng + distance * Math.cos(2.4 * index),
  };
}

/** In degrees, of which one is shorter eastwards than northwards. */
export const distance = (one: Position, other: Position) =>
  Math.hypot(one.lat - other.lat, 0.77 * (one.lng - other.lng));

const KILOMETRES_PER_DEGREE = 111;

export const isWithin = (kilometres: number, one: Position, other: Position) =>
  distance(one, other) * KILOMETRES_PER_DEGREE <= kilometres;

const kadikoy = positionOfTown('İstanbul', 'Kadıköy');

/** Where Turkey is far away, a developer finds what Kadıköy has around him. */
export function seenFrom<Known extends { position: Position }>(
  { lat, lng }: Position,
  all: Known[],
): Known[] {
  // The app's own word for no place at all.
  const isNowhere = lat === 0 && lng === 0;
  if (isNowhere || all.some(({ position }) => isWithin(200, position, { lat, lng }))) return all;
  return all.map((known) => ({
    ...known,
    position: {
      lat: lat - kadikoy.lat + known.position.lat,
      lng: lng - kadikoy.lng + known.position.lng,
    },
  }));
}
