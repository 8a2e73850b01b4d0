import { openOverHome } from '../../navigation';
import { done } from '../../navigation/heard';
import { addAffinityToContact, reloadContact } from '../../services/profile';
import { useAuth, useContact } from '../../stores';
import { followAsCustomer } from './openForCustomer';

const TULVAR_BANK_AFFINITY = '916';
const membership = {
  extCode: TULVAR_BANK_AFFINITY,
  value: 'Türkiye Tulvar Bankası A.Ş. - Çalışan',
};

/** Notes that the customer works for the partner bank, and shows him his memberships. */
export async function joinAsBankEmployee(segment: string) {
  // The number may be anybody's: the link itself can bring it.
  if (!useAuth.getState().isUserLoggedIn) return followAsCustomer(segment);

  const tckn = useContact.getState().tckn;
  const isMember = await done(async () => {
    await addAffinityToContact({ ...membership, tckn });
    await reloadContact(tckn);
  });
  if (isMember) openOverHome('ProfileNavigator', { screen: 'MembershipInfo' });
}
