import { StyleSheet } from 'react-native';
import { Text } from '../Components/Text';
import { useContact, useInsurance } from '../stores';

/** For those who have come neither by the link of a seller nor from a branch of the partner bank. */
export function DigitalSaleNote() {
  const { isFromLink } = useInsurance();
  const { kormoBranchInfo } = useContact();
  if (isFromLink || kormoBranchInfo.branchCode) return null;
  return (
    <Text color="navyBlue" center style={styles.note}>
      Poliçeniz dijital satış kanalı üzerinden düzenlenmektedir.
    </Text>
  );
}

const styles = StyleSheet.create({ note: { paddingTop: 16 } });
