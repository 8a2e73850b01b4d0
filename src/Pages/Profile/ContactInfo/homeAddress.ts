import type { IContact } from '../../../stores';

/** Of several homes it is the one that was added last. */
export const homeAddress = ({ addresses }: Pick<IContact, 'addresses'>) =>
  addresses.findLast(({ type }) => type?.value === 'Ev');
