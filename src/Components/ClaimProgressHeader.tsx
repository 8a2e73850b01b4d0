import { StyleSheet, View } from 'react-native';
import { GlobalFonts, useColors } from '../theme';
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
          <Text
            // biome-ignore lint/suspicious/noArrayIndexKey: two steps may share a name
            key={position}
            numberOfLines={2}
            style={[styles.name, position === step && [styles.current, { color: primary }]]}
          >
            {name}
          </Text>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { width: '100%', height: 72, backgroundColor: '#fff' },
  bar: { height: 12, marginBottom: 20 },
  names: { flexDirection: 'row', justifyContent: 'space-around' },
  name: {
    width: 52,
    paddingLeft: 2,
    transform: [{ rotate: '70deg' }],
    ...GlobalFonts.semiBold,
    fontSize: 10,
    color: 'rgb(169, 172, 195)',
  },
  current: GlobalFonts.bold,
});
