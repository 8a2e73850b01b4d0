import type { ComponentProps, PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { CommonStyles, useColors } from '../theme';
import { CHOSEN, RadioButton } from './RadioButton';

type ChoiceCardProps = PropsWithChildren<Omit<ComponentProps<typeof RadioButton>, 'style'>>;

/** One of several options. The chosen one opens to what the card holds. */
export function ChoiceCard({ children, ...option }: ChoiceCardProps) {
  const { primary } = useColors();
  const isChosen = option.borderWidth === CHOSEN;
  return (
    <View style={[CommonStyles.choice, isChosen && [styles.chosen, { borderColor: primary }]]}>
      <RadioButton {...option} style={styles.option} />
      {isChosen && children && <View style={styles.content}>{children}</View>}
    </View>
  );
}

const styles = StyleSheet.create({
  chosen: { backgroundColor: '#EFF8FE' },
  option: { padding: 16 },
  // As white as the labels of fields, which interrupt their frames.
  content: {
    padding: 16,
    paddingTop: 0,
    borderBottomLeftRadius: 10,
    borderBottomRightRadius: 10,
    backgroundColor: 'white',
  },
});
