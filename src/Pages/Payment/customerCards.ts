import { getContactByIdentifier } from '../../services/profile';
import { detailsOf, type IContactBankAccount, keepDetails } from '../../stores';
import { type Bill, isOpen } from './bill';

/** Looks up the customer together with the cards that he has stored. */
export async function getContactByTcknAndAgency(bill: Bill): Promise<IContactBankAccount[]> {
  const { customer, agencyCode } = bill;
  const contact = await getContactByIdentifier({
    tckn: customer.tckn,
    agencyCodeList: [agencyCode],
  });
  if (!isOpen(bill)) return Promise.reject();
  keepDetails(customer.tckn, detailsOf(contact));
  return contact.contactBankAccountList;
}
