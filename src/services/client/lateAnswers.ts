import { useAuth } from '../../stores';

/**
 * Answers can come late: the customer has signed out by then, or typed another identity number.
 * Remembers what a question was asked for, and tells later whether that still holds:
 *
 *   const isSameTckn = unchanged(() => getValues('tckn'));
 *   const contact = await getContactByIdentifier({ tckn });
 *   if (isSameTckn()) show(contact);
 */
export function unchanged(read: () => unknown): () => boolean {
  const before = read();
  return () => read() === before;
}

export const sameSession = () => unchanged(() => useAuth.getState().sessionNumber);
