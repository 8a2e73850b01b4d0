import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Icon } from '../../Components/Icon';
import { CloseButton } from '../../Components/Overlays/CloseButton';
import { PressableOpacity } from '../../Components/PressableOpacity';
import { Text } from '../../Components/Text';
import { useIdentifier } from '../../Components/useIdentifier';
import { OverlayWindow } from '../../platform/overlayWindow';
import { useColors } from '../../theme';

interface PdfListModalProps<Document> {
  title: string;
  visible: boolean;
  /** Told false by the cross. */
  setVisible: (isVisible: boolean) => void;
  documents: Document[];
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
  const { top, bottom } = useSafeAreaInsets();
  const close = () => setVisible(false);
  return (
    <OverlayWindow isOpen={visible} label={title} onBack={close}>
      <View style={[styles.page, { paddingTop: top }]}>
        <View style={styles.head}>
          <Text role="heading" typography="h1Small" color="navyBlue" style={styles.title}>
            {title}
          </Text>
          <CloseButton {...identify('closeDocuments')} onPress={close} />
        </View>
        <ScrollView contentContainerStyle={{ paddingBottom: bottom + 24 }}>
          {documents.map((document, position) => (
            <PressableOpacity
              {...identify(`document/${position}`)}
              // biome-ignore lint/suspicious/noArrayIndexKey: the list stays as it is
              key={position}
              onPress={() => onItemPress(document)}
              style={styles.row}
            >
              <Icon name="Pdf" size={28} color={primary} strokeWidth={8} />
              <Text typography="h4" color="darkGreyBlue" style={styles.title}>
                {document.label}
              </Text>
              <Icon name="Arrow-1-Right" size={18} color={primary} strokeWidth={10} />
            </PressableOpacity>
          ))}
        </ScrollView>
      </View>
    </OverlayWindow>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#fff' },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: 24,
    paddingRight: 12,
    paddingVertical: 8,
  },
  title: { flex: 1 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 60,
    marginHorizontal: 24,
    borderBottomWidth: 1,
    borderBottomColor: '#e8eaf0',
  },
});
