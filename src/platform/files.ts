import { randomUUID } from 'expo-crypto';
import { File, Paths } from 'expo-file-system';
import { Platform } from 'react-native';

export const readBase64 = (uri: string): Promise<string> => new File(uri).base64();

export const deleteFile = (uri: string): void => new File(uri).delete();

/** Fetches a file of the web and answers where its temporary copy lies. */
export async function download(address: string): Promise<string> {
  const copy = await File.downloadFileAsync(address, new File(Paths.cache, randomUUID()));
  return copy.uri;
}

/** Drops the camera's copy of a photo. Android keeps it until it clears its own cache. */
export function deletePhoto(uri: string): void {
  if (Platform.OS === 'ios') deleteFile(uri);
}
