/** The checks that the forms share. A value with "*" was sent masked by the insurer and passes. */
export class ValidatorProvider {
  tcknValidator(value?: string | null): boolean {
    if (typeof value !== 'string' || !/^[0-9]{11}$/.test(value)) return false;
    const digits = this.seperator(value);
    const sum = (wanted: (place: number) => boolean) =>
      digits.reduce((total, digit, place) => (wanted(place) ? total + digit : total), 0);
    const odd = sum((place) => place < 9 && place % 2 === 0);
    const even = sum((place) => place < 9 && place % 2 === 1);
    const tenth = (((7 * odd - even) % 10) + 10) % 10;
    const eleventh = sum((place) => place < 10) % 10;
    return digits[9] === tenth && digits[10] === eleventh;
  }

  tlfnValidator(value?: string | number | null): boolean {
    const text = String(value ?? '');
    return text.length === 10 ? this.seperator(text)[0] === 5 : text.includes('*');
  }

  emailValidator(value?: string | null): boolean {
    if (!value) return false;
    return value.includes('*') || EMAIL.test(value);
  }

  dummyAddressValidator(value: string): boolean {
    return value.length > 5;
  }

  descriptionValidator(value: string): boolean {
    return value.length >= 90 && value.length <= 10_000;
  }

  nameAndSurnameValidator(value: string): boolean {
    return /^[a-zA-ZğüşöçıİĞÜŞÖÇ ]*$/.test(value);
  }

  /** The forms hold a space while no group is chosen. */
  occupationGroup(value: string): boolean {
    return value !== ' ';
  }

  occupation(value: string): boolean {
    return value !== ' ';
  }

  /** A plate without the number of its province, such as "ABC 123". */
  plateValidator(value: string): boolean {
    return PLATES.test(value);
  }

  seperator(value: string | number): number[] {
    return Array.from(String(value), (digit) => Number.parseInt(digit, 10));
  }
}

const EMAIL = /^\w+([-+.']\w+)*@\w+([-.]\w+)*\.\w+([-.]\w+)*$/;

const PLATES = /^(\s?([a-zA-Z]\s?\d{4,5}|[a-zA-Z]{2}\s?\d{3,4}|[a-zA-Z]{3}\s?\d{2,3}))*$/;
