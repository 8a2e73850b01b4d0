/*
 * Asks whether the customer wants a video inspection and branches on the answer: yes leads to
 * choosing a date, no goes directly to the damage summary.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { useState } from 'react';
import { StepPage } from '../../../../Components/StepPage';
import type { DamageReportRoutes } from '../../../../navigation/routes/damageReport';
import { Question } from '../Question';

/**
 * The index of 'Evet' in the options below; reordering them without changing this would swap the
 * two ways.
 */
const YES = 0;

/** Whether an expert may look at the damage by video. */
export function ExpertiseQuestion({
  navigation,
}: StackScreenProps<DamageReportRoutes, 'ExpertiseQuestion'>) {
  // -1 means no answer yet. Since 0 is a real answer, the check has to be `>= 0`; a plain truth
  // test would block 'Evet' and let -1 through.
  const [answer, setAnswer] = useState(-1);
  return (
    <StepPage
      canContinue={answer >= 0}
      onContinue={() =>
        navigation.navigate(answer === YES ? 'ExpertiseDate' : 'NoReceiptDamageInfo')
      }
    >
      <Question
        question="Görüntülü expertiz ister misiniz?"
        options={['Evet', 'Hayır']}
        selected={answer}
        onSelect={setAnswer}
      />
    </StepPage>
  );
}
