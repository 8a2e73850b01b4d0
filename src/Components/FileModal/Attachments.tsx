/*
 * Shows a pressable card that sums up the chosen files, and the FileModal that it opens. The files
 * and the functions that change them belong to the caller and pass straight through to the window,
 * so the card's text follows them. Only whether the window is open is kept here.
 */
import { type ComponentProps, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { CommonStyles, useColors } from '../../theme';
import { Icon } from '../Icon';
import { PressableOpacity } from '../PressableOpacity';
import { Text } from '../Text';
import { useIdentifier } from '../useIdentifier';
import { FileModal } from '.';

/**
 * There is no uploadAction among these, so the window's button merely closes it and the files stay
 * with the caller.
 */
interface AttachmentsProps
  extends Pick<
    ComponentProps<typeof FileModal>,
    'files' | 'pickFile' | 'deleteFile' | 'takesOne' | 'limit' | 'disabled'
  > {
  /** Of the card. */
  style?: StyleProp<ViewStyle>;
}

/**
 * Decimal, as is the default limit of usePickedFiles: 8_000_000 bytes read as 8.00MB.
 */
const MEGABYTE = 1_000_000;

/** What goes along with a request: a card that says how much it is, and opens the window for files. */
export function Attachments({ style, ...picked }: AttachmentsProps) {
  const identify = useIdentifier();
  const { primary } = useColors();
  const [isOpen, setIsOpen] = useState(false);
  const { files, takesOne } = picked;
  // Files of 1_250_000 and 300_000 bytes give 1.55. The initial 0 lets the sum work for an empty
  // list.
  const megabytes = files.reduce((total, { size }) => total + size, 0) / MEGABYTE;
  return (
    <>
      <PressableOpacity
        {...identify('fileCard')}
        onPress={() => setIsOpen(true)}
        style={[styles.card, style]}
      >
        <Icon name="Bookmark" size={28} color={primary} strokeWidth={10} />
        <View style={styles.texts}>
          <Text typography="h3" color="darkGreyBlue">
            {files.length > 0 ? `Dosya Eklendi (${megabytes.toFixed(2)}MB)` : 'Dosya Ekle'}
          </Text>
          <Text color="blueGrey">
            Dosya eklemek için tıklayınız.{!takesOne && ' Birden fazla dosya ekleyebilirsiniz.'}
          </Text>
        </View>
      </PressableOpacity>
      <FileModal
        {...picked}
        testId={identify('fileModal').testID}
        modalVisible={isOpen}
        setModalVisible={setIsOpen}
      />
    </>
  );
}

const styles = StyleSheet.create({
  card: { ...CommonStyles.card, padding: 16, flexDirection: 'row', alignItems: 'center', gap: 16 },
  texts: { flex: 1, gap: 4 },
});
