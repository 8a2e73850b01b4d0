import { upload as send, type UploadPart } from '../../platform/upload';
import { getBaseUrl } from './environment';
import type { Path } from './path';

/** A file as the forms hold it: its name and its content. */
export interface IUploadFile {
  name: string;
  base64: string;
}

interface UploadedAnswer {
  status: number;
  text: string;
  /** What the answer's JSON holds. Fails for a text that is none. */
  json: () => unknown;
}

export const fileParts = (name: string, files: IUploadFile[]): UploadPart[] =>
  files.map((file) => ({ name, fileName: file.name, base64: file.base64 }));

/**
 * Sends files to the back-end, outside of the other calls' client: with the given headers alone,
 * without alerts, and without a renewal of the token.
 */
export async function upload(
  path: Path,
  parts: UploadPart[],
  headers: Record<string, string> = {},
): Promise<UploadedAnswer> {
  const { status, text } = await send(getBaseUrl() + path, headers, parts);
  return { status, text, json: () => JSON.parse(text) };
}
