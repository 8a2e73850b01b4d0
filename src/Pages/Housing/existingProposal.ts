import { checkExistingProposal as checkExisting } from '../../journeys/existingProposal';
import { products } from '../../products';
import { buyer } from '../../stores';
import type { Area } from '../../stores/areas';

/** Who has an open proposal for the home may look at that instead of going on. */
export function checkExistingProposal(area: Area, uavtCode: string, goOn: () => void) {
  const { tckn, externalContactNumber, name, lastName: surname } = buyer(area);
  return checkExisting(area, {
    request: {
      nationalId: tckn,
      policyTypeExtCode: String(products.housing.extCode),
      uavtCode,
      externalContactNumber,
    },
    group: 'RESIDENCE',
    buyer: { tckn, name, surname, externalContactNumber },
    goOn,
  });
}
