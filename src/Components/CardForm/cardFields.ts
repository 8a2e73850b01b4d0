import { MISSING, type Rules } from '../useForm';
import { ValidatorProvider } from '../ValidatorProvider';
import { getCardMonth, getCardYear, isExpiry } from './cardExpiry';
import { isCardNumber, trimCardNumber } from './cardNumber';

/** A card as the customer enters it. It is kept by the screen that asks for it, and by nothing else. */
export interface CardFields {
  name: string;
  surname: string;
  /** "4111 1111 1111 1111" */
  cardNumber: string;
  /** Such as "visa", once the first digits have told it. */
  cardType: string;
  /** "04 / 30" */
  cardExpiry: string;
}

export const cardFields = (): CardFields => ({
  name: '',
  surname: '',
  cardNumber: '',
  cardType: '',
  cardExpiry: '',
});

const validator = new ValidatorProvider();

function nameFault(text: string, label: string) {
  if (!text.trim()) return MISSING;
  if (text.length < 2) return `${label} 2 karakterden az olamaz`;
  return !validator.nameAndSurnameValidator(text) && `Geçersiz ${label}`;
}

export const PaymentFieldSchema: Rules<CardFields> = {
  name: ({ name }) => nameFault(name, 'Ad'),
  surname: ({ surname }) => nameFault(surname, 'Soyad'),
  cardNumber: ({ cardNumber }) => !isCardNumber(cardNumber) && 'Hatalı Kart Numarası',
  cardExpiry: ({ cardExpiry }) => !isExpiry(cardExpiry) && 'Hatalı Son Kullanma Tarihi',
};

/** The card in the words of the back-end. */
export const cardRecord = ({ name, surname, cardNumber, cardExpiry }: CardFields) => ({
  cardNumber: trimCardNumber(cardNumber),
  creditCardHolderFirstName: name,
  creditCardHolderLastName: surname,
  expMonth: getCardMonth(cardExpiry),
  expYear: getCardYear(cardExpiry),
});
