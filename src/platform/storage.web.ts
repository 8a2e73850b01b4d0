/*
 * Keeps values in one of three places, chosen by key: local storage, session storage or the page's
 * memory. Reading, writing and deleting go through the same choice, so a key is found where it was
 * put.
 */
import type { OpenStorage } from './storage.types';

/** What the page remembers for itself. */
function pageMemory() {
  const values = new Map<string, string>();
  return {
    getItem: (key: string) => values.get(key) ?? null,
    setItem: (key: string, value: string) => void values.set(key, value),
    removeItem: (key: string) => void values.delete(key),
  };
}

/** A browser may refuse its storage: blocked cookies. */
function browserStorage(kind: 'localStorage' | 'sessionStorage') {
  try {
    const storage = window[kind];
    // A trial read inside the `try` makes a refusal show here, not at the first real use. Values
    // then last as long as the page.
    storage.getItem('');
    return storage;
  } catch {
    return pageMemory();
  }
}

export const openStorage: OpenStorage = ({ id, secretKeys, personalKey }) => {
  const lasting = browserStorage('localStorage');
  const untilTabCloses = browserStorage('sessionStorage');
  const untilPageCloses = pageMemory();
  const place = (key: string) => {
    // Comes first, so a personal key stays in memory even if it is also listed as secret.
    if (key.startsWith(personalKey)) return untilPageCloses;
    return secretKeys.includes(key) ? untilTabCloses : lasting;
  };
  const name = (key: string) => `${id}.${key}`;
  const read = (key: string) => place(key).getItem(name(key)) ?? undefined;

  return {
    set: (key, value) => place(key).setItem(name(key), String(value)),
    getString: read,
    getBoolean: (key) => {
      const text = read(key);
      // Browsers store text, so true comes back as 'true'. A missing key stays undefined instead
      // of turning into false.
      return text === undefined ? undefined : text === 'true';
    },
    delete: (key) => place(key).removeItem(name(key)),
  };
};
