/**
 * One address holds the first digits of a payment card. What is written down about its calls, or sent to
 * somebody else, names it without them.
 */
export const withoutCardDigits = (text: string) =>
  text.replace(/(\/card-is-contracted-or-not\/)[^\s/]+/g, '$1********');
