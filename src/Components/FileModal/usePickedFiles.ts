import { FileController } from '../../controllers/FileController';
import { type PickedDocument, pickDocument } from '../../platform/documentPicker';
import { systemAlert } from '../../platform/systemAlert';
import { useForm } from '../useForm';

export interface IPickedFile extends PickedDocument {
  /** The content, once it has been read for an upload. */
  base64?: string;
}

/**
 * The documents that the customer gathers for one request, the newest last: PDF documents and
 * pictures, unless other types are asked for. The limit is in bytes, of all files together.
 */
export function usePickedFiles(types?: string[], limit = 8_000_000) {
  const { values, set, now } = useForm({}, (): { files: IPickedFile[] } => ({ files: [] }));

  const pickFile = async () => {
    const file = await pickDocument(types).catch(() => undefined);
    if (!file) return;
    const { files } = now();
    if (files.reduce((total, { size }) => total + size, file.size) > limit) {
      systemAlert('Uyarı', 'Toplam dosya boyutu 8MB’dan büyük olamaz.');
    } else {
      set({ files: [...files, file] });
    }
  };

  const deleteFile = (name: string) =>
    set({ files: now().files.filter((file) => file.name !== name) });

  /** Reads a file, which deletes its copy on the phone. The content stays here for another try. */
  const read = async (file: IPickedFile) => {
    const base64 = file.base64 ?? (await FileController().getBase64FromFileUri(file.uri));
    const readFile = { ...file, base64 };
    set({ files: now().files.map((other) => (other === file ? readFile : other)) });
    return readFile;
  };

  return {
    files: values.files,
    pickFile,
    deleteFile,
    /** With their contents, as an upload wants them. */
    readFiles: () => Promise.all(now().files.map(read)),
  };
}
