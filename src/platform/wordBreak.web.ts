import { createElement } from 'react';
import type * as phone from './wordBreak';

/** A sign within the text would be copied with it: no mail reaches an address that holds one. */
export const wordBreak: typeof phone.wordBreak = createElement('wbr');
