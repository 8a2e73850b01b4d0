import { askForLocation } from './location';

/** Shows the system's question on a page that needs to know no more than the neighbourhood. */
export const askForRoughLocation = (): Promise<unknown> => askForLocation();
