/*
 * Checks what the card form shows, accepts and sends. The number and expiry cases give typed text
 * and the expected display, and the rules run against one good card in which a single field is
 * replaced. The expiry rules depend on the current date, so their clock is fixed.
 */
import { formatExpiry, getCardMonth, getCardYear } from './cardExpiry';
import { type CardFields, PaymentFieldSchema } from './cardFields';
import { readCardNumber } from './cardNumber';

// The longest matching prefix decides the type: 4026 beats 4, and 622 beats 62. Full-width digits
// become plain ones, and digits beyond the longest length of the type are cut, so 19 digits of a
// visa become 16. A number of no known type keeps all its digits and gets no blanks.
test.each([
  ['4111111111111111', '4111 1111 1111 1111', 'visa'],
  ['4111-1111 ４１１１ 1111 999', '4111 1111 4111 1111', 'visa'],
  ['4', '4', 'visa'],
  ['4026', '4026', 'visaelectron'],
  ['501912', '5019 12', 'dankort'],
  ['5018123456789012345', '5018 1234 5678 9012 345', 'maestro'],
  ['2720990000000007', '2720 9900 0000 0007', 'mastercard'],
  ['378282246310005', '3782 822463 10005', 'amex'],
  ['30569309025904', '3056 930902 5904', 'dinersclub'],
  ['6011', '6011', 'discover'],
  ['6001', '6001', 'forbrugsforeningen'],
  ['6221', '6221', 'discover'],
  ['6231', '6231', 'unionpay'],
  ['99999999999999999999999', '99999999999999999999999', ''],
  ['', '', ''],
])('the number "%s" shows as "%s" of type "%s"', (typed, cardNumber, cardType) =>
  expect(readCardNumber(typed)).toEqual({ cardNumber, cardType }),
);

describe('the expiry', () => {
  // No month begins with 5, so "5" is complete as "05 / ", while "1" may still become 10, 11 or
  // 12. Losing the blank after the separator counts as deleting, so "12 /" falls back to "1". A
  // month edited before an existing year keeps its single digit, as in "1 / 30".
  test.each([
    ['', '5', '05 / '],
    ['', '1', '1'],
    ['', '0', '0'],
    ['1', '12', '12 / '],
    ['1', '1/', '01 / '],
    ['12 / ', '12 / /', '12 / '],
    ['12 / 3', '12 / 30', '12 / 30'],
    ['12 / 30', '12 / 305', '12 / 30'],
    ['12 / ', '12 /', '1'],
    // The month is changed, and the year is there already.
    ['12 / 30', '1 / 30', '1 / 30'],
    ['1 / 30', '11 / 30', '11 / 30'],
    ['12 / 30', ' / 30', ' / 30'],
    // A browser or phone fills it in.
    ['', '1230', '12 / 30'],
    ['', '122030', '12 / 30'],
    ['', '12/30', '12 / 30'],
    ['', '12/2030', '12 / 30'],
    ['04 / 27', '12 / 2030', '12 / 30'],
    ['', '1/30', '01 / 30'],
  ])('"%s" changed to "%s" shows as "%s"', (shown, typed, expected) =>
    expect(formatExpiry(typed, shown)).toBe(expected),
  );

  // Blanks around the separator do not matter, and a month left with one digit is padded only
  // here, on its way out.
  test('is sent as two digits and four', () => {
    expect([getCardMonth('12 / 30'), getCardYear('12 / 30')]).toEqual(['12', '2030']);
    expect([getCardMonth('12/99'), getCardYear('12/99')]).toEqual(['12', '2099']);
    expect(getCardMonth('1 / 30')).toBe('01');
  });
});

describe('rules', () => {
  // Valid in every field, so a fault can come only from the one that a case replaces. Months count
  // from 0 in the Date below, so 4 is May: "05 / 30" still holds at that moment and "04 / 30" does
  // not.
  const good: CardFields = {
    name: 'Gülşen Işıl',
    surname: 'Çöl',
    cardNumber: '4111 1111 1111 1111',
    cardType: 'visa',
    cardExpiry: '05 / 30',
  };
  // The last moment of the month in which this card runs out.
  beforeEach(() => jest.useFakeTimers({ now: new Date(2030, 4, 31, 23, 59) }));

  // The single blank expected for an empty name is MISSING. A rule may return false when all is
  // well, which the check turns into undefined. A number with "*" passes without further tests,
  // and "12/99" passes because expiries up to 100 years ahead are allowed.
  test.each<[keyof CardFields, string, string | undefined]>([
    ['name', 'Gülşen Işıl', undefined],
    ['name', '', ' '],
    ['name', 'A', 'Ad 2 karakterden az olamaz'],
    ['name', 'Ay5e', 'Geçersiz Ad'],
    ['surname', 'Ç', 'Soyad 2 karakterden az olamaz'],
    ['surname', "O'Neil", 'Geçersiz Soyad'],
    ['cardNumber', '4111 1111 1111 1111', undefined],
    ['cardNumber', '5555-5555-5555-4444', undefined],
    ['cardNumber', '4222 2222 2222 2', undefined],
    ['cardNumber', '4111 11** **** 1111', undefined],
    // No check digit holds for these cards.
    ['cardNumber', '6240 0000 0000 0001', undefined],
    ['cardNumber', '', 'Hatalı Kart Numarası'],
    ['cardNumber', '4111 1111 1111 1112', 'Hatalı Kart Numarası'],
    ['cardNumber', '4111 1111 1111 11', 'Hatalı Kart Numarası'],
    ['cardNumber', '9999 9999 9999 9995', 'Hatalı Kart Numarası'],
    ['cardExpiry', '05 / 30', undefined],
    ['cardExpiry', '12/99', undefined],
    ['cardExpiry', '04 / 30', 'Hatalı Son Kullanma Tarihi'],
    ['cardExpiry', '13 / 31', 'Hatalı Son Kullanma Tarihi'],
    ['cardExpiry', '05 / 3', 'Hatalı Son Kullanma Tarihi'],
    ['cardExpiry', ' / 31', 'Hatalı Son Kullanma Tarihi'],
    ['cardExpiry', '', 'Hatalı Son Kullanma Tarihi'],
  ])('%s "%s": %j', (field, text, fault) =>
    expect(PaymentFieldSchema[field]?.({ ...good, [field]: text }) || undefined).toBe(fault),
  );
});
