import { getDocumentAsync } from 'expo-document-picker';

export interface PickedDocument {
  name: string;
  /** Such as "application/pdf". */
  type: string;
  /** Of the app's own copy: the customer's file stays where it is. */
  uri: string;
  /** In bytes. */
  size: number;
}

const PAPERS = ['application/pdf', 'image/*'];

/**
 * Lets the customer choose a PDF document or a picture, unless other types are asked for. Nothing
 * comes back if he chooses none.
 */
export async function pickDocument(type = PAPERS): Promise<PickedDocument | undefined> {
  const { assets } = await getDocumentAsync({ type });
  const [file] = assets ?? [];
  return (
    file && { name: file.name, type: file.mimeType ?? '', uri: file.uri, size: file.size ?? 0 }
  );
}
