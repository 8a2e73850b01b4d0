import { upload as send, type UploadPart } from '../../platform/upload';
import { useAuth } from '../../stores';
import { getBaseUrl } from './environment';
import { sameSession } from './lateAnswers';
import type { Path } from './path';
import { refreshAuthLogic } from './tokenRefresh';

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

/** A gateway that has waited in vain answers in the insurer's place. */
const GATEWAYS = [502, 504];

/**
 * Sends files to the back-end, outside of the other calls' client: with the given headers alone,
 * without alerts, and without a renewal of the token. Fails with nothing when there was no answer.
 */
export async function upload(
  path: Path,
  parts: UploadPart[],
  headers: Record<string, string> = {},
): Promise<UploadedAnswer> {
  const answer = await send(getBaseUrl() + path.sent, headers, parts).catch(() => undefined);
  if (!answer || GATEWAYS.includes(answer.status)) return Promise.reject();
  const { status, text } = answer;
  return { status, text, json: () => JSON.parse(text) };
}

/** Sends files to the back-end with the customer's token, which may run out while he takes a photo. */
export async function uploadSignedIn(path: Path, parts: UploadPart[], token: string) {
  const isSameSession = sameSession();
  const answer = await upload(path, parts, bearer(token));
  if (answer.status !== 403) return answer;

  await refreshAuthLogic(token);
  const { authToken } = useAuth.getState();
  const isRenewed = isSameSession() && authToken !== token;
  return isRenewed ? upload(path, parts, bearer(authToken)) : answer;
}

/** Who came by a link may have none. */
const bearer = (token: string): Record<string, string> =>
  token ? { Authorization: `Bearer ${token}` } : {};
