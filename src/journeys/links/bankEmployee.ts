import { openOverHome } from '../../navigation';
import { done } from '../../navigation/heard';
import { addAffinityToContact, reloadContact } from '../../services/profile';
import { useAuth, useContact } from '../../stores';
import { openForCustomer } from './openForCustomer';

const TULVAR_BANK_AFFINITY = '916';
const membership = {
  extCode: TULVAR_BANK_AFFINITY,
  value: 'Türkiye Tulvar Bankası A.Ş. - Çalışan',
};
const memberships = { screen: 'MembershipInfo' } as const;

/** Notes that the customer works for the partner bank, and shows him his memberships. */
export async function joinAsBankEmployee() {
  if (!useAuth.getState().isUserLoggedIn) {
    // The number may be anybody's: the link itself can bring it.
    openForCustomer('ProfileNavigator', memberships);
    return;
  }

  const tckn = useContact.getState().tckn;
  const isMember = await done(async () => {
    await addAffinityToContact({ ...membership, tckn });
    await reloadContact(tckn);
  });
  if (isMember) openOverHome('ProfileNavigator', memberships);
}
