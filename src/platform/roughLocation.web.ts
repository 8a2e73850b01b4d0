import type * as phone from './roughLocation';

/** Browsers ask by themselves as soon as a page wants the position. */
export const askForRoughLocation: typeof phone.askForRoughLocation = async () => {};
