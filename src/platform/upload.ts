import ReactNativeBlobUtil from 'react-native-blob-util';

export type UploadPart =
  { name: string; fileName: string; base64: string } | { name: string; json: object };

export interface UploadAnswer {
  status: number;
  text: string;
}

/** Sends files and records as one "multipart/form-data" request. Fails when the transfer does. */
export async function upload(
  url: string,
  headers: Record<string, string>,
  parts: UploadPart[],
): Promise<UploadAnswer> {
  const response = await ReactNativeBlobUtil.fetch(
    'POST',
    url,
    { ...headers, 'Content-Type': 'multipart/form-data' },
    parts.map((part) =>
      'json' in part
        ? { name: part.name, type: 'application/json', data: JSON.stringify(part.json) }
        : { name: part.name, filename: part.fileName, data: part.base64 },
    ),
  );
  return { status: response.info().status, text: await response.text() };
}
