/*
 * Asks for a mark first, and then for reasons that suit it. The mark decides what the page shows:
 * the question before it is given, praise from GOOD on, and complaints with a note field below
 * that. All answers are held by the page itself, while the marks and the reason cards just draw
 * what they are given and report presses.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { Icon } from '../../../Components/Icon';
import { CloseButton } from '../../../Components/Overlays/CloseButton';
import { Picture } from '../../../Components/Picture';
import { PressableOpacity } from '../../../Components/PressableOpacity';
import { StepPage } from '../../../Components/StepPage';
import { Text } from '../../../Components/Text';
import { TextInputHoveringLabel } from '../../../Components/TextInputHoveringLabel';
import type { DamageReportRoutes } from '../../../navigation/routes/damageReport';
import { CommonStyles, useColors } from '../../../theme';

/**
 * Positions from zero, not the points the customer hears: position 2 is announced as '3 puan'.
 */
const MARKS = [0, 1, 2, 3, 4];
/** From this mark on the customer is asked what was good, below it what was not. */
const GOOD = 3;

/**
 * A reason is kept and compared as its text, which is also its key in the list, so no text may
 * occur twice in a list.
 */
const praise = ['Kullanımı kolaydı.', 'Araç zamanında ulaştı.', 'Servis yetkilisi kibardı.'];
const complaints = [
  'Kullanımı zor ve yorucuydu.',
  'Araç zamanında ulaşmadı.',
  'Servis yetkilisi kabaydı.',
];

/** How the customer found the delivery of the replacement car. */
export function RateCarDeliveryService({
  navigation,
}: StackScreenProps<DamageReportRoutes, 'RateCarDeliveryService'>) {
  // Lies below every position, so the page counts as unrated and no badge is lit. Zero would not
  // do, as it is the lowest mark.
  const [rating, setRating] = useState(-1);
  const [reasons, setReasons] = useState<string[]>([]);
  // Held here and not in the field, which is taken away for a good mark. A note typed at position
  // 2 is there again after a change to 3 and back to 1.
  const [note, setNote] = useState('');
  const isRated = rating >= 0;
  // Position 3, announced as '4 puan', is good. Position 2 is not.
  const isGood = rating >= GOOD;

  const rate = (mark: number) => {
    setRating(mark);
    // Reasons chosen for one mark are not carried over to another, even where both show the same
    // list, as positions 2 and 1 do. Pressing the current mark again leaves them alone.
    if (mark !== rating) setReasons([]);
  };
  // Takes a chosen reason out and puts any other at the end. Both ways build a new array, which
  // React needs to notice the change.
  const toggle = (reason: string) =>
    setReasons(
      reasons.includes(reason) ? reasons.filter((other) => other !== reason) : [...reasons, reason],
    );

  return (
    <SafeAreaView edges={['top']} style={styles.page}>
      <CloseButton onPress={navigation.goBack} style={styles.cross} />
      <StepPage
        button="Gönder"
        canContinue={isRated}
        onContinue={() => navigation.navigate('RateSuccess')}
      >
        {isRated ? (
          <Text role="heading" typography="h1" color="darkGreyBlue" center>
            Teşekkür Ederiz!
          </Text>
        ) : (
          <>
            <Picture group="PhoneDamageStack" name="bikeMan" style={styles.picture} />
            <Text typography="h2" color="darkGreyBlue" center>
              Yedek araç teslim alma servisini değerlendirmek ister misiniz?
            </Text>
          </>
        )}
        <Marks rating={rating} onRate={rate} />
        {isRated &&
          (isGood ? praise : complaints).map((reason) => (
            <ReasonCard
              key={reason}
              reason={reason}
              isChosen={reasons.includes(reason)}
              onPress={() => toggle(reason)}
            />
          ))}
        {isRated && !isGood && (
          <TextInputHoveringLabel
            inputType="textarea"
            label="Not"
            placeholder="Notunuzu yazınız..."
            value={note}
            onChangeText={setNote}
            autoCorrect={false}
            containerStyle={styles.note}
          />
        )}
      </StepPage>
    </SafeAreaView>
  );
}

interface MarksProps {
  /** The position of the highest mark given, -1 as long as there is none. */
  rating: number;
  /**
   * Gets the position from zero, not the number in the label.
   */
  onRate: (mark: number) => void;
}

/**
 * Lights the badges up to the mark, but checks the marked one alone, as a radio group has one
 * answer. With a rating of 2 the first three badges are bright, the last two are faded, and '3
 * puan' is checked.
 */
const Marks = ({ rating, onRate }: MarksProps) => (
  <View role="radiogroup" style={styles.marks}>
    {MARKS.map((mark) => (
      <PressableOpacity
        key={mark}
        role="radio"
        aria-label={`${mark + 1} puan`}
        aria-checked={mark === rating}
        onPress={() => onRate(mark)}
      >
        <View style={{ opacity: mark <= rating ? 1 : 0.3 }}>
          <Icon name="Badge" size={60} color="rgb(16, 153, 255)" />
        </View>
      </PressableOpacity>
    ))}
  </View>
);

interface ReasonCardProps {
  reason: string;
  isChosen: boolean;
  onPress: () => void;
}

/**
 * Any number of these can be chosen at once, hence the checkbox role, where the marks are radio
 * buttons.
 */
function ReasonCard({ reason, isChosen, onPress }: ReasonCardProps) {
  const { primary } = useColors();
  return (
    <PressableOpacity
      role="checkbox"
      aria-checked={isChosen}
      onPress={onPress}
      style={[styles.reason, { borderColor: isChosen ? primary : 'white' }]}
    >
      <Text typography="h4" color="darkGreyBlue">
        {reason}
      </Text>
    </PressableOpacity>
  );
}

/**
 * A reason has its border at all times, white until it is chosen. Only the colour changes, so the
 * text does not move when the card is pressed.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'white' },
  cross: { marginTop: 12, marginRight: 16 },
  picture: { alignSelf: 'center', marginBottom: 16 },
  marks: { flexDirection: 'row', justifyContent: 'center', marginVertical: 24 },
  reason: { ...CommonStyles.card, padding: 16, marginBottom: 16, borderWidth: 1 },
  note: { minHeight: 120 },
});
