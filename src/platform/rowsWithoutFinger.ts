/** A finger swipes by itself. */
export const moveRowsWithoutFinger = () => {};
