/** Makes up a detail: the same key always gets the same one. */
export function pick<Item>(choice: readonly [Item, ...Item[]], key: string): Item {
  const hash = Array.from(key).reduce(
    (sum, letter) => (sum * 31 + letter.charCodeAt(0)) % 1_000_003,
    7,
  );
  return choice[hash % choice.length] ?? choice[0];
}
