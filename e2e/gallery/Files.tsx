/*
 * Tries out choosing, reading and showing files. Photos from the pickers land in `photos`, where
 * they are drawn and can be read back; a PDF is shown from its address or from its data; the
 * upload dialog reports what it read. Results and picker failures share the one line of text with
 * testID "answer", so the latest replaces the one before.
 */
import { useState } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { FileModal } from '../../src/Components/FileModal';
import { usePickedFiles } from '../../src/Components/FileModal/usePickedFiles';
import { RadiusButton } from '../../src/Components/RadiusButton';
import { Text } from '../../src/Components/Text';
import { FileController } from '../../src/controllers/FileController';
import {
  ImagePickerController,
  ImagePickerMultiSelectController,
} from '../../src/controllers/imagePickerControllers';
import PdfPage from '../../src/Pages/PdfPage';
import type { PickedPhoto } from '../../src/platform/imagePicker';

const onePhoto = new ImagePickerController();
const manyPhotos = new ImagePickerMultiSelectController();

/**
 * Button text to picker. The arrow functions put off the call until the press and keep each method
 * bound to its controller.
 */
const pickers = {
  'Bir fotoğraf': () => onePhoto.pickImageFromLibrary(),
  'Çok fotoğraf': () => manyPhotos.pickImageFromLibrary(),
  'Fotoğraf çek': () => onePhoto.pickImageFromCamera(),
};

/** Browser tests answer this address. */
const webDocument = `${window.location.origin}/belge.pdf`;

export function Files() {
  const [photos, setPhotos] = useState<PickedPhoto[]>([]);
  const [answer, setAnswer] = useState('');
  const [document, setDocument] = useState('');
  // readFiles is kept for the upload below; all the rest is handed to FileModal as props.
  const { readFiles, ...documents } = usePickedFiles();
  const [isUploading, setIsUploading] = useState(false);

  // A rejected pick shows its reason as the answer and leaves the photos of the previous pick in
  // place.
  const pick = (open: () => Promise<{ assets: PickedPhoto[] }>) =>
    open().then(({ assets }) => setPhotos(assets), setAnswer);

  // Reads each photo again through its uri and compares the result with the base64 that the picker
  // delivered. Without photos there is nothing that differs, so the answer is "Okundu".
  const readAll = async () => {
    // Promise.all keeps the order of `photos`, which the comparison by index relies on.
    const contents = await Promise.all(
      photos.map(({ uri }) => FileController().getBase64FromFileUri(uri)),
    );
    const isSame = contents.every((content, index) => content === photos[index]?.base64);
    setAnswer(isSame ? 'Okundu' : 'Farklı');
  };

  // Shows the same PDF as the address button, but fetched first and passed on as a data address.
  const showData = async () => {
    const content = await FileController().getBase64FromFileUri(webDocument);
    setDocument(`data:application/pdf;base64,${content}`);
  };

  return (
    <View style={styles.page}>
      <View style={styles.row}>
        {Object.entries(pickers).map(([name, open]) => (
          <RadiusButton
            disabled
            key={name}
            innerText={name}
            width={110}
            onPress={() => pick(open)}
          />
        ))}
        <RadiusButton disabled innerText="Oku" width={110} onPress={readAll} />
        <RadiusButton
          disabled
          innerText="PDF adresi"
          width={110}
          onPress={() => setDocument(webDocument)}
        />
        <RadiusButton disabled innerText="PDF verisi" width={110} onPress={showData} />
        <RadiusButton
          disabled
          innerText="Belgeler"
          width={110}
          onPress={() => setIsUploading(true)}
        />
      </View>
      <Text testID="answer">{answer}</Text>
      <ScrollView horizontal style={styles.photos}>
        {photos.map(({ uri, fileName, type }) => (
          <View key={uri}>
            <Image source={{ uri }} style={styles.photo} />
            <Text typography="light11">{`${fileName} ${type}`}</Text>
          </View>
        ))}
      </ScrollView>
      <FileModal
        {...documents}
        modalVisible={isUploading}
        setModalVisible={setIsUploading}
        uploadAction={async () => {
          // Read before the dialog closes: if reading fails, the next line is not reached and the
          // dialog stays open.
          const contents = await readFiles();
          setIsUploading(false);
          // The length is that of the base64 text, not of the file: 3 bytes make 4 characters.
          // Several files are joined by commas.
          setAnswer(contents.map(({ name, base64 }) => `${name} ${base64.length}`).join());
        }}
      />
      {document !== '' && <PdfPage route={{ params: { uri: document, cache: false } }} />}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, padding: 12, gap: 12 },
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  photos: { flexGrow: 0 },
  photo: { width: 160, height: 120, resizeMode: 'contain' },
});
