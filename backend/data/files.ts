import { randomUUID } from 'node:crypto';

interface StoredFile {
  type: string;
  content: Uint8Array<ArrayBuffer>;
}

const files = new Map<string, StoredFile>();

/** Keeps a file until the restart. Gives its address, from the root of this server. */
export function keepFile(file: StoredFile) {
  const name = randomUUID();
  files.set(name, file);
  return `/files/${name}`;
}

export const fileNamed = (name: string) => files.get(name);
