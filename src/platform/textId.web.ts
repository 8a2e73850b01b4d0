/*
 * Lends each calling component React's own generated id, stable between renders.
 */
import { useId } from 'react';
import type * as phone from './textId';

export const useTextId: typeof phone.useTextId = useId;
