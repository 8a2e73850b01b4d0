/*
 * Lays out a step whose answer is picked from cards, with room for extra children below them. The
 * caller holds the choice and gets the text of the pressed option, not its position.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { ChoiceCard } from '../../../../Components/ChoiceCard';
import { Prompt } from '../../../../Components/Prompt';
import { StepPage } from '../../../../Components/StepPage';

interface ChoiceCardsProps extends PropsWithChildren {
  prompt: string;
  options: string[];
  /**
   * An empty string means that nothing is chosen yet and keeps `canContinue` false, so no option
   * may be an empty text. The options are React keys as well and must differ from each other.
   */
  chosen: string;
  onChoose: (option: string) => void;
  onContinue: () => void;
}

/** One answer out of several, each on a card of its own. */
export const ChoiceCards = ({
  prompt,
  options,
  chosen,
  onChoose,
  onContinue,
  children,
}: ChoiceCardsProps) => (
  <StepPage canContinue={chosen !== ''} onContinue={onContinue}>
    <Prompt>{prompt}</Prompt>
    <View role="radiogroup" aria-label={prompt} style={styles.options}>
      {options.map((option) => (
        <ChoiceCard
          key={option}
          text={option}
          borderWidth={option === chosen ? 6 : 1}
          onPress={() => onChoose(option)}
        />
      ))}
    </View>
    {children}
  </StepPage>
);

const styles = StyleSheet.create({ options: { gap: 16, marginTop: 16 } });
