import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../Components/Icon';
import { Text } from '../../Components/Text';
import { useColors } from '../../theme';

interface InfoTextProps extends PropsWithChildren {
  /** Stands out before the text. */
  strong?: string;
  text: string;
  /** The theme's own, unless the customer has something to do. */
  color?: string;
}

/** Something to know about a claim. A link may end it. */
export function InfoText({ strong, text, color, children }: InfoTextProps) {
  const { primary } = useColors();
  const shown = color ?? primary;
  return (
    <View style={styles.line}>
      <Icon name="Info" size={20} color={shown} strokeWidth={12} />
      <Text typography="h4" style={[styles.text, { color: shown }]}>
        {strong && <Text typography="h3Extra">{strong}</Text>}
        {text}
        {children}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: { flexShrink: 1 },
});
