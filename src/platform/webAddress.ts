/**
 * Only such addresses are opened inside the app. Others could run a script in it, read a file of the
 * phone or start another app.
 */
export const isWebAddress = (address: string) => /^https?:\/\//i.test(address);

/** The web address of a PDF document, or the document itself. */
export const isPdfAddress = (address: string) =>
  isWebAddress(address) || address.startsWith('data:application/pdf;base64,');
