import { type ReactNode, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Prompt } from '../../../../Components/Prompt';
import { StepPage } from '../../../../Components/StepPage';
import { Question } from '../Question';
import { DamagePicture } from './DamagePicture';

interface QuestionPageProps {
  /** Stands above the question. */
  intro?: ReactNode;
  question: string;
  options: string[];
  /** Told the position of the chosen answer. */
  onContinue: (answer: number) => void;
}

/** One question about a damage. Who comes back to it finds his answer. */
export function QuestionPage({
  intro = <Prompt style={styles.intro}>Lütfen hasar bilgilerini giriniz.</Prompt>,
  question,
  options,
  onContinue,
}: QuestionPageProps) {
  const [selected, setSelected] = useState(-1);
  return (
    <StepPage
      canContinue={selected >= 0}
      onContinue={() => onContinue(selected)}
      picture={<DamagePicture />}
    >
      {intro}
      <Question question={question} options={options} selected={selected} onSelect={setSelected} />
    </StepPage>
  );
}

const styles = StyleSheet.create({ intro: { marginBottom: 16 } });
