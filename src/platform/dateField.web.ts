import type * as phone from './dateField';

/** A browser writes days in its own language, not in the customer's. */
export const DateField: typeof phone.DateField = undefined;
