import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { CommonStyles } from '../../theme';
import { FootButton } from '../FootButton';
import { Icon } from '../Icon';
import { PageWindow } from '../Overlays/PageWindow';
import { Picture } from '../Picture';
import { PressableOpacity } from '../PressableOpacity';
import { Text } from '../Text';
import { FileCard } from './FileCard';
import type { IPickedFile } from './usePickedFiles';

interface FileModalProps {
  modalVisible: boolean;
  /** Told false when the window closes itself. */
  setModalVisible: (isVisible: boolean) => void;
  files: IPickedFile[];
  pickFile: () => unknown;
  deleteFile: (name: string) => void;
  /** Without it the button only closes the window, and the files stay for later. */
  uploadAction?: () => unknown;
  /** One file answers the request. */
  takesOne?: boolean;
  /** What is asked for, as long as there is no file. */
  text?: string;
  /** In megabytes, as the customer is told it. */
  limit?: number;
  /** The condition under which the files can be uploaded, as the button has it: false forbids it. */
  disabled?: boolean;
  /** For the cross, before the window closes. */
  closeAction?: () => void;
  testId?: string;
  accessibilityLabel?: string;
}

/** Each card leaves the cross of the one below it free. Many of them move closer together. */
const CROSS_HEIGHT = 36;
/** What a single card and all else in the window need. */
const AROUND_CARDS = 480;

/** Where the customer gathers documents for one request: `usePickedFiles` holds them. */
export function FileModal({
  modalVisible,
  setModalVisible,
  files,
  pickFile,
  deleteFile,
  uploadAction,
  takesOne = false,
  text = takesOne ? 'Sadece bir dosya ekleyebilirsiniz.' : 'Birden fazla dosya ekleyebilirsiniz.',
  limit = takesOne ? 5 : 8,
  disabled = true,
  closeAction,
  testId = '',
  accessibilityLabel = testId,
}: FileModalProps) {
  const { height } = useWindowDimensions();
  const identify = (part: string) => ({
    testID: testId + part,
    accessibilityLabel: accessibilityLabel + part,
  });
  const close = () => setModalVisible(false);
  const pressCross = () => {
    closeAction?.();
    close();
  };
  const newest = files.at(-1);
  const step = Math.min(CROSS_HEIGHT, (height - AROUND_CARDS) / files.length);

  return (
    <PageWindow
      isOpen={modalVisible}
      label="Dosya Yükle"
      onClose={pressCross}
      close={identify('Close')}
    >
      <View style={styles.files}>
        {newest ? (
          <>
            <View style={{ marginBottom: step * (files.length - 1) }}>
              {files.map((file, position) => (
                <FileCard
                  key={file.uri}
                  {...identify(`DeleteUpload:${position}`)}
                  file={file}
                  onDelete={() => deleteFile(file.name)}
                  style={position > 0 && [styles.above, { top: step * position }]}
                />
              ))}
            </View>
            <View style={styles.name}>
              <Icon name="Document" size={24} color="#797e9f" strokeWidth={10} />
              <Text typography="h4" color="blueGrey" numberOfLines={2} style={styles.nameText}>
                Dosya adı: {newest.name}
              </Text>
            </View>
          </>
        ) : (
          <>
            <Text typography="h2semiBold" color="darkGreyBlue" center>
              {text}
            </Text>
            <PressableOpacity {...identify('Upload')} onPress={pickFile} style={styles.empty}>
              <Picture group="VehicleAndHousingDamageStack" name="file2" />
              <Text typography="h3" color="primary">
                Dosya Seç
              </Text>
              <Text typography="text14" color="blueGrey" center>
                Dosya yükleme üst limiti {limit} MB’dır.
              </Text>
            </PressableOpacity>
          </>
        )}
      </View>
      {newest && !takesOne && (
        <PressableOpacity {...identify('AddFile')} onPress={pickFile} style={styles.add}>
          <Text typography="h3" color="primary">
            Dosya Ekle
          </Text>
        </PressableOpacity>
      )}
      <FootButton
        {...identify('UploadButton')}
        isFixed
        innerText="Yükle"
        disabled={disabled}
        missing="Lütfen bir dosya ekleyiniz."
        onPress={uploadAction ?? close}
      />
    </PageWindow>
  );
}

const styles = StyleSheet.create({
  files: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 24,
    paddingHorizontal: 24,
  },
  empty: {
    ...CommonStyles.choice,
    borderStyle: 'dashed',
    width: '100%',
    maxWidth: 320,
    alignItems: 'center',
    gap: 16,
    paddingVertical: 32,
    paddingHorizontal: 16,
  },
  above: { position: 'absolute' },
  name: { flexDirection: 'row', alignItems: 'center', gap: 8, maxWidth: '100%' },
  nameText: { flexShrink: 1, minWidth: 0 },
  add: { alignSelf: 'center', padding: 16 },
});
