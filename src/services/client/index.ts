/** What endpoint functions are made of. */
export { del, get, post, put } from './http';
export { type Path, path } from './path';
export { fileParts, type IUploadFile, upload, uploadSignedIn } from './upload';
