import type * as phone from './upload';

export const upload: typeof phone.upload = async (url, headers, parts) => {
  const body = new FormData();
  for (const part of parts) {
    if ('json' in part) {
      body.append(part.name, new Blob([JSON.stringify(part.json)], { type: 'application/json' }));
    } else {
      body.append(part.name, new Blob([bytes(part.base64)]), part.fileName);
    }
  }
  const response = await fetch(url, { method: 'POST', headers, body });
  return { status: response.status, text: await response.text() };
};

const bytes = (base64: string) => Uint8Array.from(atob(base64), (letter) => letter.charCodeAt(0));
