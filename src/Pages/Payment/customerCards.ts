import { getContactByIdentifier } from '../../services/profile';
import { type IContactBankAccount, useContact } from '../../stores';
import { type Bill, isOpen } from './bill';

/** Looks up the customer together with the cards that he has stored. */
export async function getContactByTcknAndAgency(bill: Bill): Promise<IContactBankAccount[]> {
  const { customer, agencyCode } = bill;
  const contact = await getContactByIdentifier({
    tckn: customer.tckn,
    agencyCodeList: [agencyCode],
  });
  if (!isOpen(bill)) return Promise.reject();
  // He may have left by now, and somebody for whom he has bought this is not he.
  if (useContact.getState().tckn === customer.tckn) {
    useContact.getState().setContactDetails(contact);
  }
  return contact.contactBankAccountList;
}
