import { randomUUID } from 'expo-crypto';
import { File, Paths } from 'expo-file-system';

export const readBase64 = (uri: string): Promise<string> => new File(uri).base64();

export const deleteFile = (uri: string): void => new File(uri).delete();

/** Fetches a file of the web and answers where its temporary copy lies. */
export async function download(address: string): Promise<string> {
  const copy = await File.downloadFileAsync(address, new File(Paths.cache, randomUUID()));
  return copy.uri;
}
