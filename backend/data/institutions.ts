/*
 * Makes up the health institutions of every town once, when the module loads, and answers searches
 * by town or by distance. Both searches first narrow the list to the network with ofNetwork and
 * end with described, which leaves out the fields used for filtering.
 */
import type { IHealthInstitution } from '../../src/services/health.ts';
import { cities, place, townsOf } from './places.ts';
import { isWithin, type Position, positionInTown, seenFrom } from './positions.ts';

/**
 * The order matters: the first sees all institutions here and costs the full premium in
 * healthPackages.ts.
 */
export const networks = ['TSS_Tamamlayıcı', 'TSS_Tamamlayıcı_Eko'];

interface Institution extends Pick<IHealthInstitution, 'organizationName' | 'address'> {
  /**
   * The town code followed by 1 to 4, so the order of kinds decides it.
   */
  organizationId: string;
  townCode: string;
  position: Position;
  /** Only the dearer network has the others. */
  isInBoth: boolean;
}

/**
 * The index also decides the network: the first and third are in both, the second and fourth only
 * in the dearer one.
 */
const kinds = [
  (town: string) => `Özel ${town} Hastanesi`,
  (town: string) => `${town} Tıp Merkezi`,
  (town: string) => `${town} Göz Hastanesi`,
  (town: string) => `Özel ${town} Şifa Cerrahi Tıp Merkezi ve Görüntüleme Laboratuvarı`,
];

/** Each town has the same ones. */
const institutions: Institution[] = cities
  .flatMap((city) => townsOf(city.code).map((town) => ({ city, town })))
  .flatMap(({ city, town }) =>
    kinds.map((nameIn, index) => ({
      organizationId: `${town.code}${index + 1}`,
      organizationName: nameIn(town.name),
      address: `Sağlık Cd. No: ${12 * index + 5} ${town.name} / ${city.name}`,
      townCode: town.code,
      position: positionInTown({ lat: town.coorY, lng: town.coorX }, index + 1),
      isInBoth: index % 2 === 0,
    })),
  );

const ofNetwork = (networkCode: string) =>
  institutions.filter(({ isInBoth }) => isInBoth || networkCode === networks[0]);

const described = ({ organizationId, organizationName, address, position }: Institution) => ({
  organizationId,
  organizationName,
  address,
  parallel: position.lat,
  meridian: position.lng,
});

export function institutionsIn(
  cityName: string,
  townName: string,
  networkCode: string,
): IHealthInstitution[] {
  const { town } = place(cityName, townName);
  return ofNetwork(networkCode)
    .filter(({ townCode }) => townCode === town.code)
    .map(described);
}

/**
 * The cut comes after the filter by distance, so institutions outside the circle don't use up
 * places.
 */
const MOST = 100;

/** In no order. */
export const institutionsNear = (
  position: Position,
  kilometres: number,
  networkCode: string,
): IHealthInstitution[] =>
  seenFrom(position, ofNetwork(networkCode))
    .filter((known) => isWithin(kilometres, position, known.position))
    .slice(0, MOST)
    .map(described);
