import type * as phone from './integrity';

/** A browser protects its pages itself. */
export const isDeviceTamperedWith: typeof phone.isDeviceTamperedWith = async () => false;
