/*
 * Draws one question as a row to press, with its answer below while it is open. Whether it is open
 * is decided by the parent: a press merely reports the block, and the parent answers by changing
 * `isOpen`. The answer is mounted just for that time, so it is measured and unfolded afresh at the
 * next opening.
 */
import { useRef } from 'react';
import { type HostInstance, StyleSheet, View } from 'react-native';
import { Icon } from '../../Components/Icon';
import { PressableOpacity } from '../../Components/PressableOpacity';
import { Text } from '../../Components/Text';
import type { Identifier } from '../../Components/useIdentifier';
import type { IFaqQuestion } from '../../services/faqs';
import { CommonStyles, GlobalFonts } from '../../theme';
import { Answer } from './Answer';

interface QuestionRowProps {
  question: IFaqQuestion;
  isOpen: boolean;
  /** Given the place of the question on the screen, with its answer. */
  onPress: (block: HostInstance) => void;
  /**
   * Passed on to `Answer`, which calls it when it has unfolded to its measured height, and again
   * if it grows later.
   */
  onAnswerShown: () => void;
  identifier: Identifier;
}

export function QuestionRow({
  question: { question, answer },
  isOpen,
  onPress,
  onAnswerShown,
  identifier,
}: QuestionRowProps) {
  // Refers to the whole block, row and answer together, and not to the row alone. A press does
  // nothing while it is unset.
  const block = useRef<HostInstance>(null);
  return (
    <View ref={block} style={styles.block}>
      <PressableOpacity
        {...identifier}
        aria-expanded={isOpen}
        onPress={() => block.current && onPress(block.current)}
        style={styles.row}
      >
        <Text style={styles.text}>{question}</Text>
        <Icon name={isOpen ? 'Arrow-1-Top' : 'Arrow-1-Bottom'} size={20} color="#1A76BE" />
      </PressableOpacity>
      {isOpen && <Answer answer={answer} onShown={onAnswerShown} />}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { borderBottomWidth: StyleSheet.hairlineWidth, borderColor: '#C8CED5' },
  row: {
    ...CommonStyles.wholeRow,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: 14,
    paddingHorizontal: 11,
  },
  text: { maxWidth: '80%', ...GlobalFonts.bold, fontSize: 14, color: '#001248' },
});
