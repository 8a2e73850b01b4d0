/*
 * Draws a white card that can be pressed as a whole: a title, an optional text below it and an
 * arrow at the end of the row. It keeps no state; the caller decides through `onPress` where it
 * leads.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../../Components/Icon';
import { PressableOpacity } from '../../../Components/PressableOpacity';
import { Text } from '../../../Components/Text';
import { CommonStyles, useColors } from '../../../theme';

interface LinkCardProps {
  title: string;
  text?: string;
  onPress: () => void;
}

/** Leads on to what the insurer waits for. */
export function LinkCard({ title, text, onPress }: LinkCardProps) {
  const { primary } = useColors();
  return (
    <PressableOpacity onPress={onPress} style={styles.card}>
      <View style={styles.texts}>
        <Text typography="h3" color="darkGreyBlue">
          {title}
        </Text>
        {text && <Text color="blueGrey">{text}</Text>}
      </View>
      <Icon name="Arrow-1-Right" size={20} color={primary} strokeWidth={10} />
    </PressableOpacity>
  );
}

/**
 * `flex: 1` gives the texts the width that the arrow leaves, so a long title wraps beside it.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 16,
    borderRadius: 12,
    backgroundColor: 'white',
    ...CommonStyles.shadow,
  },
  texts: { flex: 1, gap: 4 },
});
