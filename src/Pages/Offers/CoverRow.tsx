import { StyleSheet, View } from 'react-native';
import { Icon } from '../../Components/Icon';
import { Text } from '../../Components/Text';

interface CoverRowProps {
  name: string;
  /** Without one, a tick says that it is covered. */
  value?: string;
  color: string;
  /** It has no line above it. */
  isFirst?: boolean;
}

/** A line of what a proposal is about: the plate, the address, a cover. */
export const CoverRow = ({ name, value, color, isFirst }: CoverRowProps) => (
  <View style={[styles.row, isFirst && styles.first]}>
    <Text typography="h5" color="navyBlue" style={styles.name}>
      {`${name}\u00a0:`}
    </Text>
    {value ? (
      <Text color="blueGrey" style={styles.value}>
        {value}
      </Text>
    ) : (
      <Icon name="Checkmark" size={16} color={color} strokeWidth={15} label="Dahil" />
    )}
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    minHeight: 28,
    paddingVertical: 5,
    borderTopWidth: 1,
    borderColor: '#eef1f6',
  },
  first: { borderTopWidth: 0 },
  name: { maxWidth: '65%' },
  value: { flexShrink: 1, textAlign: 'right' },
});
