/*
 * Shows one question as a card with a radio button for each option. It keeps no state: the parent
 * passes the chosen position in `selected`, learns of a press through `onSelect`, and must pass
 * the new position back before the mark moves. The chosen option is told apart by its thicker
 * border, 6 against 1.
 */
import { StyleSheet, View } from 'react-native';
import { RadioButton } from '../../../Components/RadioButton';
import { Text } from '../../../Components/Text';
import { CommonStyles, useColors } from '../../../theme';

interface QuestionProps {
  question: string;
  /**
   * The texts also serve as React keys, so no two may be alike. Order matters too, since callers
   * get a position back, not a text.
   */
  options: string[];
  /** The position of the chosen answer, -1 as long as there is none. */
  selected: number;
  onSelect: (position: number) => void;
}

/** Asks one thing about a damage. */
export function Question({ question, options, selected, onSelect }: QuestionProps) {
  const { primary } = useColors();
  return (
    <View
      role="radiogroup"
      aria-label={question}
      style={[styles.card, { borderBottomColor: primary }]}
    >
      <Text typography="h3" color="darkGreyBlue" style={styles.question}>
        {question}
      </Text>
      {options.map((option, position) => (
        <View key={option}>
          {position > 0 && <View style={CommonStyles.hr} />}
          <RadioButton
            text={option}
            borderWidth={position === selected ? 6 : 1}
            onPress={() => onSelect(position)}
            style={styles.option}
          />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { ...CommonStyles.card, padding: 16, paddingBottom: 4, borderBottomWidth: 6 },
  question: { marginBottom: 8 },
  option: { paddingVertical: 16 },
});
