/*
 * Looks up places on the maps platform: suggestions for a typed text, the details of one place,
 * and the addresses of a position. Each lookup hands an encoded path, which carries the key, and a
 * schema to one shared request, which throws on a refused status and otherwise reads the body by
 * that schema. Details and addresses are then picked from the typed components of a place.
 */
import { whileMoving } from '../platform/whileMoving';
import { settings } from '../settings';
import { type Path, path } from './client';
import { contentOf, list, maybe, number, record, type Schema, text } from './client/schemas';

const { address, key } = settings.maps;

/** The maps platform knows nothing of the customer: no token goes there. */
const ask = <Content>(place: Path, schema: Schema<Content>): Promise<Content> =>
  whileMoving(async (_, signal) => {
    const response = await fetch(address + place.sent, { signal });
    // The key is part of the path, which therefore stays out of the message.
    if (!response.ok) throw new Error(`Places: ${response.status}`);
    // Some refusals come with status 200 and without the expected content; reading by the schema
    // turns them into a rejection too.
    return contentOf(schema, await response.json());
  });

interface IAddressComponent {
  long_name: string;
  types: string[];
}

interface IFoundPlace {
  geometry: { location: ICoordinates };
  formatted_address: string;
  address_components: IAddressComponent[];
}

interface ICoordinates {
  lat: number;
  lng: number;
}

const foundPlace = record<IFoundPlace>({
  geometry: record({ location: record<ICoordinates>({ lat: number, lng: number }) }),
  formatted_address: maybe(text, ''),
  address_components: list(record<IAddressComponent>({ long_name: text, types: list(text) })),
});

interface IPlaceDetails {
  location: ICoordinates;
  /** Without its county, city and country. */
  formatted_address: string;
  /**
   * Where the place has no such component, this holds the name of its first component, for example
   * the street; the same goes for the city.
   */
  county: string;
  city: string;
}

/** Places in Turkey that a typed text may mean. */
export const getAddressWithPlacesAPI = (typed: string) =>
  ask(
    path`/maps/api/place/autocomplete/json?input=${typed}&key=${key}&language=tr&components=country:tr`,
    record({ predictions: list(record({ place_id: text })) }),
  );

export async function getCoordinatesFromAddress(placeId: string): Promise<IPlaceDetails> {
  const { result } = await ask(
    path`/maps/api/place/details/json?placeid=${placeId}&key=${key}`,
    record({ result: foundPlace }),
  );
  const component = (type: string) =>
    (componentOf(result, type) ?? result.address_components[0])?.long_name ?? '';
  const county = component('administrative_area_level_2');
  const city = component('administrative_area_level_1');
  // Each replace cuts the first match only and changes nothing without one. The county and city go
  // only where they stand as "Kadıköy/İstanbul,".
  return {
    location: result.geometry.location,
    formatted_address: result.formatted_address
      .replace(`${county}/${city},`, '')
      .replace(component('country'), ''),
    county,
    city,
  };
}

export interface IAddressRecord {
  formattedAddress: string;
  streetName: string;
  streetNumber: string;
  /** The district or town. */
  locality: string;
  /** The province. */
  adminArea: string;
}

/** The addresses of a position, the best one first. */
export async function getAddressDetailsFromLocation({
  lat,
  lng,
}: ICoordinates): Promise<IAddressRecord[]> {
  const { results } = await ask(
    path`/maps/api/geocode/json?latlng=${`${lat},${lng}`}&key=${key}&language=tr`,
    record({ results: list(foundPlace) }),
  );
  return results.map((place) => {
    // A missing part stays empty here, so that the locality below can fall back to the district
    // with ||.
    const component = (type: string) => componentOf(place, type)?.long_name ?? '';
    return {
      formattedAddress: place.formatted_address,
      streetName: component('route'),
      streetNumber: component('street_number'),
      locality: component('locality') || component('administrative_area_level_2'),
      adminArea: component('administrative_area_level_1'),
    };
  });
}

/**
 * The last match wins: of Üsküdar and then Kadıköy, both "administrative_area_level_2", Kadıköy is
 * taken.
 */
const componentOf = ({ address_components }: IFoundPlace, type: string) =>
  address_components.findLast(({ types }) => types.includes(type));
