/*
 * Posts the parts as one multipart form through a request that is wrapped in a promise.
 * `whileMoving` watches over it: each progress event restarts its timer, and its signal aborts the
 * request.
 */
import type * as phone from './upload';
import { whileMoving } from './whileMoving';

export const upload: typeof phone.upload = (url, headers, parts) =>
  whileMoving(
    (moved, signal) =>
      new Promise((resolve, reject) => {
        // `fetch` does not tell how far an upload is.
        const request = new XMLHttpRequest();
        request.open('POST', url);
        // None is added for the content type: the browser writes it for a form, boundary included.
        for (const [name, value] of Object.entries(headers)) request.setRequestHeader(name, value);
        request.upload.onprogress = moved;
        // Every HTTP status resolves, 500 included, so callers have to look at `status`.
        request.onload = () => resolve({ status: request.status, text: request.responseText });
        request.onerror = () => reject(new Error('The upload has failed'));
        // An abort calls neither `onload` nor `onerror`. This promise then stays pending, but
        // `whileMoving` has already rejected its own.
        signal.addEventListener('abort', () => request.abort());
        request.send(formOf(parts));
      }),
  );

function formOf(parts: phone.UploadPart[]) {
  const form = new FormData();
  for (const part of parts) {
    if ('json' in part) {
      form.append(part.name, new Blob([JSON.stringify(part.json)], { type: 'application/json' }));
    } else {
      form.append(part.name, new Blob([bytes(part.base64)]), part.fileName);
    }
  }
  return form;
}

/**
 * `atob` gives one character per byte, with codes from 0 to 255: "QQ==" becomes "A", and then
 * [65].
 */
const bytes = (base64: string) => Uint8Array.from(atob(base64), (letter) => letter.charCodeAt(0));
