/**
 * "YURT DIŞI SEYAHAT" becomes "Yurt Dışı Seyahat". A word may contain commas, apostrophes and plus
 * signs; a plus sign between two words loses the spaces around it.
 */
export const toTurkishTitleCase = (text: string) =>
  text
    .toLocaleLowerCase('tr')
    .replace(
      /(^|[\s\-/(.]+)(\S)/g,
      (_, before: string, first: string) => before + first.toLocaleUpperCase('tr'),
    )
    .replace(/^([^+]*) \+ /, '$1+');
