/*
 * Shows one account as a row with its name, its IBAN in groups and a delete button. A press on the
 * button is passed to the owner, who decides what becomes of the entry.
 */
import { StyleSheet, View } from 'react-native';
import { inGroups } from '../../../../Components/IbanField';
import { Text } from '../../../../Components/Text';
import { CommonStyles } from '../../../../theme';
import { DeleteButton } from './DeleteButton';
import type { IIbanEntry } from './sampleEntries';

interface IbanItemProps {
  entry: IIbanEntry;
  onDelete: () => void;
}

export const IbanItem = ({ entry: { id, ibanName, iban }, onDelete }: IbanItemProps) => (
  <View style={styles.card}>
    <View style={styles.texts}>
      <Text typography="h3" color="darkGreyBlue">
        {ibanName}
      </Text>
      <Text color="blueGrey">{inGroups(iban)}</Text>
    </View>
    <DeleteButton id={id} onPress={onDelete} />
  </View>
);

/**
 * The texts take up the free width, which keeps the button at the right edge.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 16,
    ...CommonStyles.card,
  },
  texts: { flex: 1, gap: 2 },
});
