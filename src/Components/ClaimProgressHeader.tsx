import { StyleSheet, View } from 'react-native';
import { GlobalFonts, legible, useColors } from '../theme';
import { Text } from './Text';
import Wizard from './Wizard';

interface ClaimProgressHeaderProps {
  /** What the steps are called, in their order. */
  progressArray?: string[];
  /** The position of the current one. None of them is, outside of the list. */
  step: number;
}

/** How far a claim is: the bar of its steps, with their names slanting down from it. */
export function ClaimProgressHeader({ progressArray, step }: ClaimProgressHeaderProps) {
  const { primary } = useColors();
  if (!progressArray) return null;
  return (
    <View style={styles.box}>
      <View style={styles.bar}>
        <Wizard steps={progressArray.length} progress={step} />
      </View>
      <View style={styles.names}>
        {progressArray.map((name, position) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: two steps may share a name
          <View key={position} style={styles.step}>
            <Text
              aria-current={position === step ? 'step' : undefined}
              style={[styles.name, position === step && [styles.current, { color: primary }]]}
            >
              {name}
            </Text>
          </View>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { width: '100%', height: 90, backgroundColor: '#fff' },
  bar: { height: 12 },
  names: { flex: 1, flexDirection: 'row', alignItems: 'center', paddingTop: 12 },
  step: { flex: 1, alignItems: 'center' },
  name: {
    // Slanting, it is longer than its step is wide: room for a "Değerlendirmesi".
    width: 78,
    transform: [{ rotate: '70deg' }],
    ...GlobalFonts.semiBold,
    fontSize: 10,
    color: legible('rgb(169, 172, 195)'),
  },
  current: GlobalFonts.bold,
});
