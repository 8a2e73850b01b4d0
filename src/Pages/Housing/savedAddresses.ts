import type { IContactAddress, IPolicy, IPolicyGroupMap } from '../../stores';

/** A home that the insurer knows. */
export interface ISavedAddress {
  freeFormatAddress: string;
  uavtCode: string;
}

const HOME = 'EV';

/** Where both the customer's record and a policy name a home, the policy says better where it is. */
export function getAddressesFromPolicies(
  { RESIDENCE = [] }: Partial<IPolicyGroupMap>,
  addresses?: IContactAddress[],
): ISavedAddress[] {
  if (!addresses) return [];
  const known = addresses.filter(({ type }) => type?.extCode === HOME).flatMap(savedAddress);
  const insured = RESIDENCE.flatMap(({ assets }: IPolicy) =>
    savedAddress({ freeFormatAddress: assets.address, uavtCode: assets.uavtAddressCode }),
  );
  const codes = new Set([...known, ...insured].map(({ uavtCode }) => uavtCode));
  return [...codes].flatMap(
    (code) => [...insured, ...known].find(({ uavtCode }) => uavtCode === code) ?? [],
  );
}

/** Without its code, a home cannot be insured. */
const savedAddress = ({
  freeFormatAddress = '',
  uavtCode,
}: Partial<Pick<IContactAddress, 'freeFormatAddress' | 'uavtCode'>>): ISavedAddress[] =>
  uavtCode ? [{ freeFormatAddress, uavtCode }] : [];
