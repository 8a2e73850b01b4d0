/*
 * Shows a titled window with a scrolling list of documents, one pressable row for each. The caller
 * owns both the visibility and the list: the cross only calls `setVisible(false)`, and a press
 * hands the chosen document to `onItemPress` without closing the window. Because the document type
 * is generic, the caller gets back the very object it passed in, with the fields this list knows
 * nothing of.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { Icon } from '../../Components/Icon';
import { PageWindow } from '../../Components/Overlays/PageWindow';
import { PressableOpacity } from '../../Components/PressableOpacity';
import { Text } from '../../Components/Text';
import { useIdentifier } from '../../Components/useIdentifier';
import { useColors } from '../../theme';

interface PdfListModalProps<Document> {
  title: string;
  visible: boolean;
  /** Told false by the cross. */
  setVisible: (isVisible: boolean) => void;
  /**
   * An empty array leaves the heading alone in the window. Rows take their key and identifier from
   * the index, so the order must not change while the list is open.
   */
  documents: Document[];
  /**
   * Must close the window itself if it should go, as `fetchPdf` in `usePolicyPdf` does before it
   * asks for the document.
   */
  onItemPress: (document: Document) => void;
}

/** Several documents of a policy, one of which the customer opens. */
export function PdfListModal<Document extends { label: string }>({
  title,
  visible,
  setVisible,
  documents,
  onItemPress,
}: PdfListModalProps<Document>) {
  const identify = useIdentifier();
  const { primary } = useColors();
  return (
    <PageWindow
      isOpen={visible}
      label={title}
      onClose={() => setVisible(false)}
      close={identify('closeDocuments')}
    >
      <ScrollView contentContainerStyle={styles.documents}>
        <Text role="heading" typography="h1Small" color="navyBlue" style={styles.title}>
          {title}
        </Text>
        {documents.map((document, position) => (
          <PressableOpacity
            {...identify(`document/${position}`)}
            // biome-ignore lint/suspicious/noArrayIndexKey: the list stays as it is
            key={position}
            onPress={() => onItemPress(document)}
            style={styles.row}
          >
            <Icon name="Pdf" size={28} color={primary} strokeWidth={8} />
            <Text typography="h4" color="darkGreyBlue" style={styles.label}>
              {document.label}
            </Text>
            <Icon name="Arrow-1-Right" size={18} color={primary} strokeWidth={10} />
          </PressableOpacity>
        ))}
      </ScrollView>
    </PageWindow>
  );
}

const styles = StyleSheet.create({
  documents: { paddingHorizontal: 24, paddingBottom: 24 },
  title: { marginBottom: 8 },
  label: { flex: 1 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 60,
    borderBottomWidth: 1,
    borderBottomColor: '#e8eaf0',
  },
});
