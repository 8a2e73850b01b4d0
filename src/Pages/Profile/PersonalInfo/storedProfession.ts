import type { IExtCodeRef } from '../../../stores';

/** The names of the group and of the profession in it. The record holds them as one text. */
export function storedProfession(profession?: IExtCodeRef | null) {
  const [group = '', occupation] = profession?.value?.split('-') ?? [];
  return occupation === undefined
    ? { group: '', occupation: '' }
    : { group: group.trim(), occupation: occupation.trim() };
}
