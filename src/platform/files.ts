import { randomUUID } from 'expo-crypto';
import { File, Paths } from 'expo-file-system';
import { withoutFailing } from './withoutFailing';

export const readBase64 = (uri: string): Promise<string> => new File(uri).base64();

export const deleteFile = (uri: string): void => new File(uri).delete();

/**
 * What libraries call their copies of photos, picked files, opened documents and forms with them, or
 * the folders of these.
 */
const COPIES =
  /^(Camera|DocumentPicker|ImageManipulator|ImagePicker)$|^rnfb-form-tmp|\.pdf(\.tmp)?$/;

/** Leaves nothing on the phone of what a customer has photographed, picked or opened. */
export const deleteCopies = () =>
  withoutFailing(() => {
    const copies = Paths.cache.list().filter(({ name }) => COPIES.test(name));
    for (const copy of copies) withoutFailing(() => copy.delete());
  });

/** Fetches a file of the web and answers where its temporary copy lies. */
export async function download(address: string): Promise<string> {
  const copy = await File.downloadFileAsync(address, new File(Paths.cache, randomUUID()));
  return copy.uri;
}
