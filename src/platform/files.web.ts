import type * as phone from './files';

export const readBase64: typeof phone.readBase64 = async (uri) => {
  const response = await fetch(uri);
  if (!response.ok) throw new Error(`${response.status} for ${uri}`);
  const dataUrl = await asDataUrl(await response.blob());
  return dataUrl.slice(dataUrl.indexOf(',') + 1);
};

/** The browser reads an address of the web like any other file. */
export const download: typeof phone.download = async (address) => address;

/** Picked files belong to the page and go with it. */
export const deleteFile: typeof phone.deleteFile = () => {};
export const deleteCopies: typeof phone.deleteCopies = async () => {};

const asDataUrl = (blob: Blob) =>
  new Promise<string>((resolve, reject) => {
    const reader = new FileReader();
    reader.onload = () => resolve(String(reader.result));
    reader.onerror = () => reject(reader.error);
    reader.readAsDataURL(blob);
  });
