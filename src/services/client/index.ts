/** What endpoint functions are made of. */
export {
  anything,
  boolean,
  choices,
  digits,
  expected,
  innerData,
  innerDataWith,
  innerList,
  list,
  listWith,
  number,
  type Reader,
  record,
  recordWith,
  text,
} from './answers';
export { del, get, post, put } from './http';
export { type Path, path } from './path';
export { fileParts, type IUploadFile, upload, uploadSignedIn } from './upload';
