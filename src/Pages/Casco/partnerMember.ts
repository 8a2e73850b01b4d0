import { buyer, useAffinities } from '../../stores';
import type { Area } from '../../stores/areas';

/** Members of a club or an employer that the insurer works with get a casco of their own, "746". */
export function isPartnerMember(area: Area): boolean {
  const partners = useAffinities.getState().affinities;
  return buyer(area).affinities.some(({ affinity }) => partners.includes(affinity.extCode));
}
