const sumOf = (digits: number[]) => digits.reduce((sum, digit) => sum + digit, 0);

/** The last two of the eleven digits of a Turkish identity number follow from the others. */
export function isTckn(value: string) {
  if (!/^\d{11}$/.test(value)) return false;
  const digits = Array.from(value, Number);
  const first = digits.slice(0, 9);
  const oddPlaces = sumOf(first.filter((_, index) => index % 2 === 0));
  const evenPlaces = sumOf(first) - oddPlaces;
  const tenth = (oddPlaces * 7 - evenPlaces + 40) % 10;
  return digits[9] === tenth && digits[10] === (sumOf(first) + tenth) % 10;
}
