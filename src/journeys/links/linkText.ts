import { confirmationPaths } from '../../linkPaths';

/** The link of an e-mail or SMS by which a customer confirms his address or gives a consent. */
export const isConfirmation = (link: string) =>
  confirmationPaths.some((path) => link.includes(path));

/**
 * The first piece of a link's path, and what follows its "?": of scheme://host/kasko?plateCity=34
 * all from "kasko" on. Links that confirm something may name it further on, and stay whole.
 */
export function segmentOf(link: string): string {
  if (isConfirmation(link)) return link;
  const [, segment = ''] = link.split('://').at(-1)?.split('/') ?? [];
  return segment;
}

/** What a link says after its "?". A text that is no address says nothing. */
export function queryOf(link: string): URLSearchParams {
  try {
    return new URL(link).searchParams;
  } catch {
    return new URLSearchParams();
  }
}

/** The text that Base64 stands for; nothing when the given text is none. */
export function decode(base64: string): string | undefined {
  try {
    const bytes = Array.from(atob(base64), (byte) => byte.charCodeAt(0).toString(16));
    return decodeURIComponent(bytes.map((byte) => `%${byte.padStart(2, '0')}`).join(''));
  } catch {
    return undefined;
  }
}

/**
 * Agencies and sales channels become headers of every later request. One that cannot stand there
 * would cut the app off from the back-end.
 */
export const isHeaderCode = (text: string) => /^[A-Za-z0-9]{0,30}$/.test(text);
