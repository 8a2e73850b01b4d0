import type { ReactNode } from 'react';

/** Where a long word may go on in the next line. */
export const wordBreak: ReactNode = '\u200b';
