import { setStringAsync } from 'expo-clipboard';

/** Whether the text is there to be pasted now: a browser may refuse. */
export const copy = (text: string) => setStringAsync(text).catch(() => false);
