/*
 * Shows the course of a claim as a list of days with their steps, and below it a fixed panel with
 * the expert and two buttons. A step without a text is drawn as a document card, where the
 * customer can add one photo through the photo sheet or delete it after a confirmation. The page
 * holds that photo and whether the sheet is open, while the cards only call back. The photo is
 * kept in the page's own state and goes to no store.
 */
import { StackActions, useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { Icon } from '../../../../Components/Icon';
import { Picture } from '../../../../Components/Picture';
import { PressableOpacity } from '../../../../Components/PressableOpacity';
import { Text } from '../../../../Components/Text';
import type { PickedPhoto } from '../../../../platform/imagePicker';
import { systemAlert } from '../../../../platform/systemAlert';
import { CommonStyles, useColors } from '../../../../theme';
import { PhotoSheet } from '../PhotoSheet';

/**
 * Newest first, both the days and the steps within a day, because the page draws them in this
 * order and marks the first step of a day as the latest. The step at 18:00 has no text, which
 * makes it the one that asks for a document. Times are React keys within their day: 16:00 may
 * stand under both days, but not twice under one.
 */
const days = [
  {
    day: '25/06/2021',
    steps: [
      { time: '18:00' },
      { time: '17:30', text: 'Kusur oranı bekleniyor.' },
      { time: '16:00', text: 'Dosyanız incelemeye alındı.' },
    ],
  },
  {
    day: '24/06/2021',
    steps: [{ time: '16:00', text: 'Araç başka araç onarımı için beklemeye alındı.' }],
  },
];

/** What has happened to a claim, day by day, and the document that it waits for. */
export function TrackFileSituation() {
  // One document for the whole page. If a second step had no text, both cards would show this same
  // photo and delete it together.
  const [document, setDocument] = useState<PickedPhoto>();
  const [isPicking, setIsPicking] = useState(false);

  // Deletes only on 'Evet'. The other button has no handler, so the photo stays. Once the document
  // is undefined, the card asks for one again.
  const askToDelete = () =>
    systemAlert('Dökümanı silmek istediğinize emin misiniz?', '', [
      { text: 'Geri Dön' },
      { text: 'Evet', style: 'destructive', onPress: () => setDocument(undefined) },
    ]);

  return (
    <SafeAreaView edges={['bottom']} style={styles.page}>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.days}>
        {days.map(({ day, steps }) => (
          <View key={day}>
            <Text typography="h3" color="primary">
              {day}
            </Text>
            {steps.map(({ time, text }, position) => (
              <View key={time} style={styles.step}>
                <Text color="blueGrey">{time}</Text>
                <Dot isLatest={position === 0} />
                {text ? (
                  <View style={styles.card}>
                    <Text color="blueGrey">{text}</Text>
                  </View>
                ) : (
                  <DocumentCard
                    document={document}
                    onAdd={() => setIsPicking(true)}
                    onDelete={askToDelete}
                  />
                )}
              </View>
            ))}
          </View>
        ))}
      </ScrollView>
      <Expert />
      <PhotoSheet
        isOpen={isPicking}
        title="Hasarlı bölgenin fotoğrafını paylaşın."
        onClose={() => setIsPicking(false)}
        onPick={setDocument}
      />
    </SafeAreaView>
  );
}

/**
 * Marks the first step of each day in the primary colour and the rest in grey. With the days
 * above, 18:00 and the single step at 16:00 on the earlier day are both marked.
 */
function Dot({ isLatest }: { isLatest: boolean }) {
  const { primary, lightGreyBlue } = useColors();
  return <View style={[styles.dot, { backgroundColor: isLatest ? primary : lightGreyBlue }]} />;
}

interface DocumentCardProps {
  /**
   * Undefined until a photo is picked, and again after it is deleted. This alone decides which of
   * the two cards is drawn.
   */
  document?: PickedPhoto;
  onAdd: () => void;
  onDelete: () => void;
}

/**
 * With a document only the bin can be pressed, so replacing a photo means deleting it first.
 * Without one the whole card is the button that opens the photo sheet.
 */
function DocumentCard({ document, onAdd, onDelete }: DocumentCardProps) {
  const { primary } = useColors();
  return document ? (
    <View style={styles.card}>
      <View style={styles.row}>
        <Text typography="h3" style={styles.grows}>
          Döküman eklendi.
        </Text>
        <PressableOpacity aria-label="Dökümanı sil" hitSlop={12} onPress={onDelete}>
          <Icon name="Trash" size={20} color={primary} strokeWidth={10} />
        </PressableOpacity>
      </View>
      <Image source={{ uri: document.uri }} style={styles.document} />
    </View>
  ) : (
    <PressableOpacity onPress={onAdd} style={[styles.card, styles.row]}>
      <Text typography="h3" style={styles.grows}>
        Döküman eklemeniz gerekiyor.
      </Text>
      <Text typography="h1" color="primary">
        +
      </Text>
    </PressableOpacity>
  );
}

/** Who looks at the damage, and the ways to add something to the file. */
function Expert() {
  // `push` adds a new entry even if a 'VehicleDamageStack' is already open further down, and
  // 'AddFile' is the screen to show inside it. Going back from there returns to this page.
  const { dispatch } = useNavigation();
  const { primary } = useColors();
  /** Opens the request over this page, even where the customer has come here from a damage report. */
  const openRequest = () =>
    dispatch(StackActions.push('VehicleDamageStack', { screen: 'AddFile' }));
  return (
    <View style={styles.panel}>
      <View style={styles.buttons}>
        {[
          { caption: 'Dosya Ekle', icon: 'Document' },
          { caption: 'Görüntülü Ekspertiz', icon: 'Home' },
        ].map(({ caption, icon }) => (
          <PressableOpacity
            key={caption}
            onPress={openRequest}
            style={[styles.button, { borderColor: primary }]}
          >
            <Icon name={icon} size={18} color={primary} strokeWidth={10} />
            <Text typography="h5" color="primary">
              {caption}
            </Text>
          </PressableOpacity>
        ))}
      </View>
      <View style={[styles.card, styles.row]}>
        <Picture group="TrackFileSituation" name="illustration" style={styles.expert} />
        <View style={styles.grows}>
          <Text typography="h3" color="darkGreyBlue">
            Deniz Örnek
          </Text>
          <Text color="blueGrey">Konut Eksper</Text>
          <Text color="blueGrey">Dosya No: 12345465</Text>
        </View>
        <Icon name="Phone" size={24} color={primary} strokeWidth={10} />
      </View>
    </View>
  );
}

/**
 * `card` has `flex: 1` to fill the width that the time and the dot leave in a step. `row` is laid
 * over it where the content runs sideways, and `grows` pushes whatever follows the text to the
 * right edge.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'white' },
  days: { gap: 24, padding: 24 },
  step: { flexDirection: 'row', alignItems: 'center', gap: 10, marginTop: 12 },
  dot: { width: 8, height: 8, borderRadius: 4 },
  card: { ...CommonStyles.card, padding: 16, flex: 1 },
  buttons: { flexDirection: 'row', gap: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  grows: { flex: 1 },
  document: { width: 100, height: 150, marginTop: 12, borderRadius: 8 },
  panel: { gap: 16, paddingVertical: 16, paddingHorizontal: 24 },
  button: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    padding: 12,
    borderWidth: 1,
    borderRadius: 12,
  },
  expert: { width: 50, height: 50 },
});
