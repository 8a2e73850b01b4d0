/*
 * Numbers profession groups and their professions by position, so inserting or reordering entries
 * changes the codes of those that follow.
 */
import type { IExtCodeRef } from '../../src/stores/extCodeRef.ts';

const professions = {
  Eğitim: ['Öğretmen', 'Akademisyen', 'Öğrenci'],
  Mühendislik: ['Makine Mühendisi', 'Yazılım Mühendisi', 'İnşaat Mühendisi', 'Mimar'],
  Finans: ['Muhasebeci', 'Bankacı', 'Mali Müşavir'],
  Sağlık: ['Doktor', 'Hemşire', 'Eczacı', 'Diş Hekimi'],
  'Serbest Meslek': ['Avukat', 'Esnaf', 'Çiftçi'],
  Diğer: ['Emekli', 'Ev Hanımı', 'Çalışmıyor'],
};

/** Codes of a profession begin with the code of its group. */
const coded = (values: string[], prefix: string): IExtCodeRef[] =>
  values.map((value, index) => ({ extCode: `${prefix}${index + 1}`, value }));

export const professionGroups = coded(Object.keys(professions), '1');

/**
 * The code leads back to a position, which works because keys and values come in the same order.
 * "12" is the second group, and its first profession gets "1201". An unknown code gives an empty
 * list.
 */
export const professionsOf = (groupCode: string) => {
  const place = professionGroups.findIndex(({ extCode }) => extCode === groupCode);
  return coded(Object.values(professions)[place] ?? [], `${groupCode}0`);
};
