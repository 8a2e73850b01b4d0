import ReactNativeBlobUtil from 'react-native-blob-util';
import { whileMoving } from './whileMoving';

export type UploadPart =
  { name: string; fileName: string; base64: string } | { name: string; json: object };

export interface UploadAnswer {
  status: number;
  text: string;
}

/**
 * Sends files and records as one "multipart/form-data" request. Fails when the transfer does, or when it
 * no longer moves.
 */
export const upload = (
  url: string,
  headers: Record<string, string>,
  parts: UploadPart[],
): Promise<UploadAnswer> =>
  whileMoving(async (moved, signal) => {
    const transfer = ReactNativeBlobUtil.fetch(
      'POST',
      url,
      { ...headers, 'Content-Type': 'multipart/form-data' },
      parts.map((part) =>
        'json' in part
          ? { name: part.name, type: 'application/json', data: JSON.stringify(part.json) }
          : { name: part.name, filename: quotable(part.fileName), data: part.base64 },
      ),
    );
    transfer.uploadProgress(moved);
    signal.addEventListener('abort', () => transfer.cancel());
    const response = await transfer;
    return { status: response.info().status, text: await response.text() };
  });

/** The library puts the name between quotation marks as it is. Browsers write these like this. */
const quotable = (fileName: string) => fileName.replace(/["\r\n]/g, encodeURIComponent);
