import { deleteFile, download, readBase64 } from '../platform/files';
import { withoutFailing } from '../platform/withoutFailing';

export const FileController = () => ({
  /**
   * The content of a picked file, or of a file at a web address, in Base64. The temporary file is
   * deleted: whoever may need the content again keeps it.
   */
  async getBase64FromFileUri(uri: string): Promise<string> {
    const file = /^https?:\/\//i.test(uri) ? await download(uri) : uri;
    const content = await readBase64(file);
    withoutFailing(() => deleteFile(file));
    return content;
  },
});
