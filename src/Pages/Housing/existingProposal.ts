import { checkExistingProposal as checkExisting } from '../../Purchase/existingProposal';
import { products } from '../../products';
import { useContact } from '../../stores';
import type { HomeNavigation } from './homeNavigation';

/** Who has an open proposal for the home may look at that instead of going on. */
export function checkExistingProposal(
  uavtCode: string,
  { isFocused }: Pick<HomeNavigation, 'isFocused'>,
  goOn: () => void,
) {
  const { tckn, externalContactNumber, name, lastName: surname } = useContact.getState();
  return checkExisting({
    request: {
      nationalId: tckn,
      policyTypeExtCode: String(products.housing.extCode),
      uavtCode,
      externalContactNumber,
    },
    group: 'RESIDENCE',
    buyer: { tckn, name, surname, externalContactNumber },
    isWaiting: isFocused,
    goOn,
  });
}
