const groups = ['VEHICLE', 'RESIDENCE', 'HEALTH', 'OTHER'];
const HEALTH = groups.indexOf('HEALTH');

/** The partner bank's customers come for their health insurance, unless their link says otherwise. */
export function firstPage(policyType: string | undefined, fromTulvarBank: boolean, count: number) {
  const page = policyType ? groups.indexOf(policyType) : fromTulvarBank ? HEALTH : 0;
  return page >= 0 && page < count ? page : 0;
}
