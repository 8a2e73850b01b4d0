import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { Prompt } from '../../../../Components/Prompt';
import { RadioButton } from '../../../../Components/RadioButton';
import { StepPage } from '../../../../Components/StepPage';
import { CommonStyles } from '../../../../theme/index';

interface ChoiceCardsProps extends PropsWithChildren {
  prompt: string;
  options: string[];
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
    <View role="radiogroup" aria-label={prompt}>
      {options.map((option) => (
        <RadioButton
          key={option}
          text={option}
          borderWidth={option === chosen ? 6 : 1}
          onPress={() => onChoose(option)}
          style={[CommonStyles.choice, styles.card, option === chosen && CommonStyles.chosen]}
        />
      ))}
    </View>
    {children}
  </StepPage>
);

const styles = StyleSheet.create({
  card: { padding: 14, marginTop: 16 },
});
