/*
 * Frames the fields passed as children with a prompt above and a save button below. It holds no
 * values and checks nothing itself: the caller judges whether they are complete and does the
 * saving.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';
import { ScrollPageContainer } from '../../../Components/PageContainer';
import { Prompt } from '../../../Components/Prompt';
import { RadiusButton } from '../../../Components/RadiusButton';
import { useIdentifier } from '../../../Components/useIdentifier';

interface EntryPageProps extends PropsWithChildren {
  /** What is asked for, such as "IBAN". */
  description: string;
  isComplete: boolean;
  onSave: () => void;
}

export function EntryPage({ description, isComplete, onSave, children }: EntryPageProps) {
  const identify = useIdentifier();
  return (
    <ScrollPageContainer style={styles.page}>
      <Prompt>Lütfen {description} bilgilerinizi giriniz.</Prompt>
      {children}
      <RadiusButton
        {...identify('save')}
        innerText="KAYDET"
        disabled={isComplete}
        onPress={onSave}
        style={styles.button}
      />
    </ScrollPageContainer>
  );
}

/**
 * `marginTop: 'auto'` takes up spare height, which pushes the button to the bottom when there are
 * few fields.
 */
const styles = StyleSheet.create({
  page: { paddingBottom: 40 },
  button: { marginTop: 'auto', paddingTop: 28 },
});
