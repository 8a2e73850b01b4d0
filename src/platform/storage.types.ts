/** Values kept across starts, read and written at once. */
interface KeyValueStorage {
  set(key: string, value: string | boolean): void;
  getString(key: string): string | undefined;
  getBoolean(key: string): boolean | undefined;
  delete(key: string): void;
}

export type OpenStorage = (options: {
  id: string;
  /** Keys too secret for a place without encryption: a browser forgets them with the tab. */
  secretKeys: readonly string[];
  /** The rest of a key with this beginning is a customer's number: a browser never writes it down. */
  personalKey: string;
}) => KeyValueStorage;
