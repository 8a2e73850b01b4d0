/*
 * Lists the documents still needed for a claim and uploads a file for the one the customer
 * presses. One file window serves the whole list, and state remembers which document it was opened
 * for. The picked files belong to the parent, so they outlast this component. After a successful
 * upload they are cleared and the parent is told.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FileModal } from '../../Components/FileModal';
import type { usePickedFiles } from '../../Components/FileModal/usePickedFiles';
import { PressableOpacity } from '../../Components/PressableOpacity';
import { Text } from '../../Components/Text';
import { useIdentifier } from '../../Components/useIdentifier';
import { AlertController } from '../../controllers/overlayControllers';
import { tellUnavailable } from '../../controllers/tellUnavailable';
import { done } from '../../navigation/heard';
import { type IMissingDocument, reasonForRefusal, uploadMissingFile } from '../../services/claim';
import { useAuth } from '../../stores';

/** For what the customer has to do. */
export const RED = '#e02f2f';

interface MissingDocumentsProps {
  documents: IMissingDocument[];
  nationalNumber?: string;
  /** What the customer has picked for one of the documents. */
  answer: ReturnType<typeof usePickedFiles>;
  /**
   * Called only after an upload has succeeded.
   */
  onUpload: () => void;
}

/** What the insurer still needs to settle a claim, for the customer to upload. */
export function MissingDocuments({
  documents,
  nationalNumber,
  answer,
  onUpload,
}: MissingDocumentsProps) {
  const identify = useIdentifier();
  // The reader is split off for the upload, and the rest is spread into the file window as its
  // props.
  const { readFiles, ...picked } = answer;
  const [wanted, setWanted] = useState<IMissingDocument>();
  const [isOpen, setIsOpen] = useState(false);

  const addMissingDocument = async ({ fileNoteID, docName, description }: IMissingDocument) => {
    // The window closes before the upload starts, so the result is told with the window out of the
    // way.
    setIsOpen(false);
    const request = { tckn: nationalNumber, fileNoteId: fileNoteID, docName, description };
    // The files are read inside the callback, so a failure to read them is handled like a failed
    // upload. The token is taken from the store after that, as the arguments are evaluated in
    // order, and is therefore the one valid when the request goes out.
    const isUploaded = await done(
      async () => uploadMissingFile(await readFiles(), request, useAuth.getState().authToken),
      { onFailure: (failure) => tellUnavailable(reasonForRefusal(failure)) },
    );
    // What has been read stays for another try.
    if (!isUploaded) return;
    // Without this, the files just sent would still be picked when the window is opened for the
    // next document.
    for (const { name } of picked.files) picked.deleteFile(name);
    onUpload();
    new AlertController().success('Başarılı!', 'Dosyanız başarıyla yüklenmiştir');
  };

  return (
    <>
      {documents.map((document, position) => (
        <View key={document.fileNoteID} style={styles.document}>
          <Text typography="h4" color="darkGreyBlue">
            {document.description || document.docName}
          </Text>
          <PressableOpacity
            {...identify(`upload:${position}`)}
            hitSlop={13}
            onPress={() => {
              // The document has to be set along with opening the window, because the upload
              // action does nothing while none is wanted.
              setWanted(document);
              setIsOpen(true);
            }}
          >
            <Text typography="h4" style={styles.link}>
              Dosya yüklemek için tıklayınız.
            </Text>
          </PressableOpacity>
        </View>
      ))}
      <FileModal
        {...picked}
        testId={identify('missingDocument').testID}
        modalVisible={isOpen}
        setModalVisible={setIsOpen}
        takesOne
        disabled={picked.files.length > 0}
        uploadAction={() => wanted && addMissingDocument(wanted)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  document: { gap: 4, padding: 12, borderWidth: 1, borderRadius: 8, borderColor: RED },
  link: { color: RED, textDecorationLine: 'underline' },
});
