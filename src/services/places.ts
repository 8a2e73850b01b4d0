import { settings } from '../settings';
import { expected, list, type Path, path, type Reader, record } from './client';

const { address, key } = settings.maps;

/** The maps platform knows nothing of the customer: no token goes there. */
async function ask<Content>(place: Path, read: Reader<Content>): Promise<Content> {
  const response = await fetch(address + place.sent);
  // The key is part of the path, which therefore stays out of the message.
  if (!response.ok) throw new Error(`Places: ${response.status}`);
  return expected(read(await response.json()));
}

interface IAddressComponent {
  long_name: string;
  types: string[];
}

interface IFoundPlace {
  geometry: { location: ICoordinates };
  formatted_address: string;
  address_components: IAddressComponent[];
}

export interface ICoordinates {
  lat: number;
  lng: number;
}

export interface IPlaceDetails {
  location: ICoordinates;
  /** Without its county, city and country. */
  formatted_address: string;
  county: string;
  city: string;
}

/** Places in Turkey that a typed text may mean. */
export const getAddressWithPlacesAPI = (text: string) =>
  ask(
    path`/maps/api/place/autocomplete/json?input=${text}&key=${key}&language=tr&components=country:tr`,
    record<{ predictions: { place_id: string }[] }>,
  );

export async function getCoordinatesFromAddress(placeId: string): Promise<IPlaceDetails> {
  const { result } = await ask(
    path`/maps/api/place/details/json?placeid=${placeId}&key=${key}`,
    record<{ result: IFoundPlace }>,
  );
  const component = (type: string) =>
    (componentOf(result, type) ?? result.address_components[0])?.long_name ?? '';
  const county = component('administrative_area_level_2');
  const city = component('administrative_area_level_1');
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
  const places = await ask(
    path`/maps/api/geocode/json?latlng=${`${lat},${lng}`}&key=${key}&language=tr`,
    (body) => list<IFoundPlace>(record<{ results?: unknown }>(body)?.results),
  );
  return places.map((place) => {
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

const componentOf = ({ address_components }: IFoundPlace, type: string) =>
  address_components.findLast(({ types }) => types.includes(type));
