import { getPreciseDistance } from 'geolib';
import type { IMapCenter, MapPoint } from '../../Components/CustomMapView';
import { pointAt } from '../../Components/CustomMapView/pointAt';
import type { INearbyAgency } from '../../services/agency';
import type { IContractedService } from '../../services/autoService';

/** Where somebody serves the insurer's customers. */
export interface Place {
  /** Tells it from others of the same name. */
  id: string;
  title: string;
  address: string;
  /** Without the country's code. Empty where there is none. */
  phone: string;
  position?: MapPoint;
}

export const placeOfAgency = (agency: INearbyAgency): Place => ({
  id: `${agency.agencyTitle}, ${agency.address}`,
  title: agency.agencyTitle,
  address: agency.address,
  phone: agency.agencyPhone.trim(),
  position: pointAt(agency.coordinateY, agency.coordinateX),
});

export const placeOfService = (service: IContractedService): Place => ({
  id: `${service.title}, ${service.address}`,
  title: service.title,
  address: service.address,
  phone: service.phone.trim(),
  position: pointAt(service.coordinateX, service.coordinateY),
});

/** The insurer may list a place twice. */
export const eachOnce = (places: Place[]): Place[] =>
  places.filter(({ id }, index) => places.findIndex((place) => place.id === id) === index);

/** Such as "3.4 km". */
export const distanceBetween = (one: MapPoint, other: MapPoint) =>
  `${(getPreciseDistance(one, other) / 1000).toFixed(1)} km`;

/** The zoom of the map when it shows a place. */
export const CLOSE_ZOOM = 13;

/** As much of the map as `CLOSE_ZOOM` shows on a phone. */
export const regionAround = (position: MapPoint): IMapCenter => ({
  ...position,
  latitudeDelta: 0.05,
  longitudeDelta: 0.05,
});

/** The maps service's own page, with the way to a place. Without a start it begins where the customer is. */
export function directionsTo({ address, position }: Place, start: string) {
  const point = position ? `${position.latitude},${position.longitude}` : '';
  const way = [start, address || point].map(encodeURIComponent).join('/');
  return `https://www.google.com/maps/dir/${way}${point && `/@${point},${CLOSE_ZOOM}z`}`;
}
