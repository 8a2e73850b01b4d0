import type { PropsWithChildren } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { CommonStyles, useColors } from '../theme';
import { Text } from './Text';

interface RequestCardProps extends PropsWithChildren {
  title: string;
  /** How far the insurer is with it. */
  progress?: string;
  lines: Line[];
  style?: StyleProp<ViewStyle>;
}

/** A label and its value. A line without a value is left out. */
type Line = [label: string, value: string | number | null | undefined];

/** A damage, or something else that the customer wants from the insurer. Its children stand below a rule. */
export function RequestCard({ title, progress, lines, style, children }: RequestCardProps) {
  return (
    <View style={[styles.card, style]}>
      <RequestHead title={title} progress={progress} />
      {lines.map(
        ([label, value]) =>
          value != null &&
          value !== '' && (
            <Text key={label} color="blueGrey">
              <Text typography="h5" color="darkGreyBlue">
                {label}
              </Text>{' '}
              {value}
            </Text>
          ),
      )}
      {children && <View style={styles.hr} />}
      {children}
    </View>
  );
}

/** The title of a request, and beside it how far the insurer is with it. */
export function RequestHead({ title, progress }: Pick<RequestCardProps, 'title' | 'progress'>) {
  const { primary } = useColors();
  const color = progress === 'Kapatıldı' ? '#e02f2f' : primary;
  return (
    <View style={styles.head}>
      <Text typography="h3" color="darkGreyBlue" style={styles.title}>
        {title}
      </Text>
      {progress && (
        <View style={[styles.progressBox, { borderColor: color }]}>
          <Text typography="h5" center style={{ color }}>
            {progress}
          </Text>
        </View>
      )}
    </View>
  );
}

interface CustomerNoteProps {
  label: string;
  text?: string | null;
}

/** What the customer has written. */
export const CustomerNote = ({ label, text }: CustomerNoteProps) => (
  <View>
    <Text typography="h5" color="darkGreyBlue">
      {label}
    </Text>
    <Text color="blueGrey">{text}</Text>
  </View>
);

const styles = StyleSheet.create({
  card: {
    gap: 6,
    padding: 16,
    ...CommonStyles.card,
  },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  title: { flexShrink: 1 },
  progressBox: {
    maxWidth: '50%',
    paddingVertical: 4,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderRadius: 8,
  },
  hr: { marginVertical: 4, borderBottomWidth: 1, borderBottomColor: 'grey', opacity: 0.2 },
});
