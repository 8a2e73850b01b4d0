/*
 * Shows a card that tells whether files are attached and how large they are together, and opens
 * the dialog in which they are picked or deleted. The files belong to the caller; only whether the
 * dialog is open is kept here.
 */
import { type ComponentProps, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FileModal } from '../../Components/FileModal';
import { Icon } from '../../Components/Icon';
import { PressableOpacity } from '../../Components/PressableOpacity';
import { Text } from '../../Components/Text';
import { useIdentifier } from '../../Components/useIdentifier';
import { CommonStyles, useColors } from '../../theme';

/**
 * Borrowed from the dialog's own props, so the two cannot drift apart.
 */
type AttachmentsProps = Pick<ComponentProps<typeof FileModal>, 'files' | 'pickFile' | 'deleteFile'>;

/**
 * A decimal megabyte, not 1,048,576 bytes: files of 1,000,000 and 500,000 bytes show as 1.50MB.
 */
const MEGABYTE = 1_000_000;

/** What goes along with a message. */
export function Attachments(picked: AttachmentsProps) {
  const identify = useIdentifier();
  const { primary } = useColors();
  const [isOpen, setIsOpen] = useState(false);
  const { files } = picked;
  // The start value of 0 lets the sum work on an empty list, too.
  const megabytes = files.reduce((total, { size }) => total + size, 0) / MEGABYTE;
  return (
    <>
      <PressableOpacity
        {...identify('fileCard')}
        onPress={() => setIsOpen(true)}
        style={styles.card}
      >
        <Icon name="Document" size={28} color={primary} strokeWidth={10} />
        <View style={styles.texts}>
          <Text typography="h3" color="darkGreyBlue">
            {files.length > 0 ? `Dosya Eklendi (${megabytes.toFixed(2)}MB)` : 'Dosya Ekle'}
          </Text>
          <Text color="blueGrey">
            Dosya eklemek için tıklayınız. Birden fazla dosya ekleyebilirsiniz.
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
  card: {
    ...CommonStyles.choice,
    borderStyle: 'dashed',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginVertical: 20,
    padding: 16,
  },
  texts: { flex: 1, gap: 4 },
});
