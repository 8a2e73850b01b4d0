import { StyleSheet } from 'react-native';
import { Text } from '../../Components/Text';

/** Over each part of what the customer tells of his journey. */
export const Heading = ({ text }: { text: string }) => (
  <Text role="heading" typography="h2" color="darkGreyBlue" style={styles.heading}>
    {text}
  </Text>
);

const styles = StyleSheet.create({ heading: { marginTop: 20 } });
