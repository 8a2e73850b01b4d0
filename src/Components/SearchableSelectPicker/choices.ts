export interface IPickerItem {
  key?: string | number;
  /** Shown and searched. */
  value: string;
  /** Puts a check mark behind the text. */
  verified?: boolean;
}

export interface Choice<Item> {
  item: Item;
  /** Its position in the whole list. */
  index: number;
}

/** "I" belongs to "ı" and "İ" to "i", whatever the phone's own language. */
const lowerCase = (text: string) => text.replaceAll('I', 'ı').replaceAll('İ', 'i').toLowerCase();

export function findChoices<Item extends IPickerItem>(data: Item[], search: string) {
  const wanted = lowerCase(search);
  return data
    .map((item, index): Choice<Item> => ({ item, index }))
    .filter(({ item }) => lowerCase(item.value).includes(wanted));
}
