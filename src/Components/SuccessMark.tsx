import { StyleSheet, View } from 'react-native';
import { useColors } from '../theme';
import { Icon } from './Icon';

interface SuccessMarkProps {
  /** Of the disc, without the light around it. */
  size: number;
}

/** A tick over the news that something has worked. */
export function SuccessMark({ size }: SuccessMarkProps) {
  const { primary } = useColors();
  const disc = { width: size, height: size, backgroundColor: primary };
  return (
    <View style={[styles.light, { padding: size / 5 }]}>
      <View style={[styles.disc, disc]}>
        <Icon name="Checkmark" size={size / 2} color="white" strokeWidth={17} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  light: { borderRadius: 999, backgroundColor: '#1099ff2E' },
  disc: { alignItems: 'center', justifyContent: 'center', borderRadius: 999 },
});
