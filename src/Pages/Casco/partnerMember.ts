import { buyer, useAffinities } from '../../stores';

/** Members of a club or an employer that the insurer works with get a casco of their own, "746". */
export function isPartnerMember(): boolean {
  const partners = useAffinities.getState().affinities;
  return buyer().affinities.some(({ affinity }) => partners.includes(affinity.extCode));
}
