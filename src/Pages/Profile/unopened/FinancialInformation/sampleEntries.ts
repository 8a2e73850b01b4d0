/**
 * Supplies the fixed accounts and cards that the list shows. Entries share their number and differ
 * by id, which serves as key and as the mark of deletion, so ids must be unique within a list.
 */
export interface IIbanEntry {
  id: number;
  iban: string;
  ibanName: string;
}

export interface ICardEntry {
  id: number;
  cardNumber: string;
  cardExpiry: string;
  cardCVC: string;
  name: string;
  surname: string;
}

const iban = 'TR9010101001010101010';

export const sampleIbans: IIbanEntry[] = [
  { id: 1, iban, ibanName: 'Deniz' },
  { id: 2, iban, ibanName: 'deneme' },
  { id: 3, iban, ibanName: 'aaa' },
];

const card = { cardNumber: '4242424242424242', cardCVC: '123', name: 'Deniz', surname: 'Aksoy' };

export const sampleCards: ICardEntry[] = [
  { id: 0, ...card, cardExpiry: '03/21' },
  { id: 1, ...card, cardExpiry: '010/21' },
];
