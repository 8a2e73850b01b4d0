/*
 * Runs tables of values through one validator, each row pairing an input with the expected answer.
 * The methods keep no state, so one instance serves all the tests.
 */
import { ValidatorProvider } from './ValidatorProvider';

const validator = new ValidatorProvider();

describe('identity number', () => {
  // In "10000000146" the odd places sum to 2 and the even ones to 0: 7 × 2 − 0 ends in 4, the
  // tenth digit, and 1 + 1 + 4 gives 6, the last. "10000000147" breaks only that last sum.
  test.each([
    ['10000000146', true],
    ['12345678950', true],
    // 7 × 1 − 9 is negative: the tenth digit is 8.
    ['19000000088', true],
    ['10000000147', false],
    ['10000000156', false],
    ['1000000014', false],
    ['100000001460', false],
    ['1000000014a', false],
    ['', false],
    [undefined, false],
  ])('%s: %s', (value, passes) => expect(validator.tcknValidator(value)).toBe(passes));
});

describe('phone number', () => {
  // Ten characters must start with 5, masked or not, so "*321234567" fails. At other lengths only
  // a "*" lets a value pass.
  test.each([
    ['5321234567', true],
    [5321234567, true],
    ['4321234567', false],
    ['532123456', false],
    ['05321234567', false],
    ['0532***4567', true],
    ['*321234567', false],
    ['', false],
  ])('%s: %s', (value, passes) => expect(validator.tlfnValidator(value)).toBe(passes));
});

describe('e-mail address', () => {
  // The "ş" fails because `\w` knows ASCII letters only.
  test.each([
    ['ayse.yilmaz+sigorta@posta.ornek.com.tr', true],
    ['a***@ornek.com', true],
    ['ayse@ornek', false],
    ['ayşe@ornek.com', false],
    ['ayse@@ornek.com', false],
    ['ayse@ornek.com ', false],
    ['', false],
  ])('%s: %s', (value, passes) => expect(validator.emailValidator(value)).toBe(passes));
});

describe('name', () => {
  // An empty name passes: whether one is required must be checked elsewhere.
  test.each([
    ['Çağrı İnönü', true],
    ['', true],
    ['Ayşe2', false],
    ["O'Neill", false],
  ])('%s: %s', (value, passes) => expect(validator.nameAndSurnameValidator(value)).toBe(passes));
});

describe('plate without its province', () => {
  // The more letters, the fewer digits: three letters take two or three, so "ABC 1234" fails.
  test.each([
    ['A 1234', true],
    ['AB1234', true],
    ['ABC 12', true],
    ['', true],
    ['ABC 1234', false],
    ['34 ABC 12', false],
  ])('%s: %s', (value, passes) => expect(validator.plateValidator(value)).toBe(passes));
});

// Each row sits right at the limits, one step outside and then exactly on them.
test.each([
  [5, 89, 10_001, false],
  [6, 90, 10_000, true],
])('texts of %i, %i and %i characters: %s', (address, shortest, longest, passes) => {
  expect(validator.dummyAddressValidator('x'.repeat(address))).toBe(passes);
  expect(validator.descriptionValidator('x'.repeat(shortest))).toBe(passes);
  expect(validator.descriptionValidator('x'.repeat(longest))).toBe(passes);
});

test('a space stands for an occupation that is not chosen', () => {
  expect(validator.occupation(' ')).toBe(false);
  expect(validator.occupationGroup(' ')).toBe(false);
  expect(validator.occupation('Mühendis')).toBe(true);
});
