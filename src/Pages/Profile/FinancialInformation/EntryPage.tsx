import type { PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';
import { ScrollPageContainer } from '../../../Components/PageContainer';
import { RadiusButton } from '../../../Components/RadiusButton';
import { Text } from '../../../Components/Text';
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
      <Text typography="h2semiBold" color="darkGreyBlue">
        Lütfen {description} bilgilerinizi giriniz.
      </Text>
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

const styles = StyleSheet.create({
  page: { paddingBottom: 40 },
  button: { marginTop: 'auto', paddingTop: 28 },
});
