/** Told that a page sets out. */
export const onPageMoves = () => {};
