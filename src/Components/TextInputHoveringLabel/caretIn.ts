/** Where the caret belongs in `shown`: behind the same letters and digits as in what was typed. */
export function caretIn(shown: string, typed: string, caret: number): number {
  const text = shown.toUpperCase();
  const before = typed.slice(0, caret).toUpperCase();
  let place = 0;
  for (const sign of before.replace(/[^\p{L}\p{N}]/gu, '')) {
    // A sign that the form does not take is nowhere.
    place = Math.max(place, text.indexOf(sign, place) + 1);
  }
  return place;
}
