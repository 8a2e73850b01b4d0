import type { ICardKey } from '../../services/payment';
import { getContactByIdentifier } from '../../services/profile';
import { detailsOf, type IContactBankAccount, keepDetails } from '../../stores';
import { type Bill, isOfThisSession } from './bill';

/** Looks up the customer together with the cards that he has stored. */
export async function getContactByTcknAndAgency(bill: Bill): Promise<IContactBankAccount[]> {
  const { customer, agencyCode } = bill;
  const contact = await getContactByIdentifier({
    tckn: customer.tckn,
    agencyCodeList: [agencyCode],
  });
  if (!isOfThisSession(bill)) return Promise.reject();
  keepDetails(customer.tckn, detailsOf(contact));
  return contact.contactBankAccountList;
}

/** Finds a card among the stored ones. The insurer may write its number as a text here, and not there. */
export const listedAs = (cards: IContactBankAccount[], card: ICardKey) =>
  cards.find(({ bankAccountId }) => String(bankAccountId) === String(card.bankAccountId));
