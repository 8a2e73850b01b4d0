import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { Spinner } from '../../platform/spinner';
import { useColors } from '../../theme';

interface RightSlotProps extends PropsWithChildren {
  loading: boolean;
}

/** The icon at the right end of a field, or a spinner while its data load. */
export function RightSlot({ loading, children }: RightSlotProps) {
  const { primary } = useColors();
  return (
    <View pointerEvents="box-none" style={styles.slot}>
      {loading ? <Spinner color={primary} /> : children}
    </View>
  );
}

const styles = StyleSheet.create({
  slot: {
    position: 'absolute',
    top: 5,
    right: 5,
    width: 32,
    height: 34,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
