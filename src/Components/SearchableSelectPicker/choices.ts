import { finds } from '../finds';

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

/** What the back-end has no name for is nothing to choose. */
export const findChoices = <Item extends IPickerItem>(data: Item[], search: string) =>
  data
    .map((item, index): Choice<Item> => ({ item, index }))
    .filter(({ item: { value } }) => value && finds(search, value));

export const ROW_HEIGHT = 60;

/** Where the list opens: at the row before the current choice, and not so low that a gap follows. */
export function firstInSight(data: IPickerItem[], chosen: string | undefined, sheetHeight: number) {
  const place = data.findIndex(({ value }) => value === chosen);
  // The search box takes the room of one more.
  const rows = Math.floor(sheetHeight / ROW_HEIGHT) - 1;
  return Math.max(0, Math.min(place - 1, data.length - rows));
}
