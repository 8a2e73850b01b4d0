/*
 * Lists the sample accounts or cards, depending on the route's type, and lets the customer delete
 * them after a question. Deleting only hides: the ids are collected in state and filtered out,
 * while the samples stay untouched. A press on an entry's button sets the id in question, which
 * opens the dialog, and either answer clears it again.
 */
import { useFocusEffect } from '@react-navigation/native';
import type { StackScreenProps } from '@react-navigation/stack';
import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { StepPage } from '../../../../Components/StepPage';
import { useIdentifier } from '../../../../Components/useIdentifier';
import { WarningModal } from '../../../../Components/WarningModal';
import type { FinancalInformationsRoutes } from '../../../../navigation/routes/profile';
import { CardItem } from './CardItem';
import { IbanItem } from './IbanItem';
import { sampleCards, sampleIbans } from './sampleEntries';

/** Sample accounts or cards. What is deleted is back when the customer comes here again. */
export function ListFinancalOption({
  navigation,
  route,
}: StackScreenProps<FinancalInformationsRoutes, 'ListFinancalOption'>) {
  const { type, description } = route.params;
  const identify = useIdentifier();
  const [deleted, setDeleted] = useState<number[]>([]);
  // The entry the dialog asks about; undefined means that no dialog is open. Zero is a real id
  // among the cards, so this has to be compared with undefined and not tested for truth.
  const [toDelete, setToDelete] = useState<number>();
  // Runs on each focus. The callback must keep its identity, as a new one per render would run the
  // effect again and bring deleted entries back at once.
  useFocusEffect(useCallback(() => setDeleted([]), []));

  const isThere = ({ id }: { id: number }) => !deleted.includes(id);
  const close = () => setToDelete(undefined);
  // Hides the entry, then closes the dialog.
  const deleteFinancalOption = () => {
    if (toDelete !== undefined) setDeleted([...deleted, toDelete]);
    close();
  };

  return (
    <StepPage
      {...identify('add')}
      button={`+ Yeni ${description} Ekle`}
      onContinue={() => navigation.navigate('AddNewFinancalOption', route.params)}
    >
      <View style={styles.entries}>
        {type === 'Iban'
          ? sampleIbans
              .filter(isThere)
              .map((entry) => (
                <IbanItem key={entry.id} entry={entry} onDelete={() => setToDelete(entry.id)} />
              ))
          : sampleCards
              .filter(isThere)
              .map((entry) => (
                <CardItem
                  key={entry.id}
                  entry={entry}
                  description={description}
                  onDelete={() => setToDelete(entry.id)}
                />
              ))}
      </View>
      <WarningModal
        {...identify('delete')}
        visible={toDelete !== undefined}
        setIsVisible={close}
        asset="insurancePolicy"
        assetName="cancelPolicyImage"
        text={`${description} bilgilerinizi silmek istediğinize emin misiniz?`}
        buttonText="Evet"
        onPress={deleteFinancalOption}
        backToMainPage="Geri Dön"
        onBackPress={close}
      />
    </StepPage>
  );
}

const styles = StyleSheet.create({ entries: { gap: 14 } });
