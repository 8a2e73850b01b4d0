/*
 * Draws a pressable card with a title and an arrow, and leaves to its caller what a press does.
 * AddressInfo stacks two of them.
 */
import { StyleSheet } from 'react-native';
import { Icon } from '../../Components/Icon';
import { PressableOpacity } from '../../Components/PressableOpacity';
import { Text } from '../../Components/Text';
import { CommonStyles, useColors } from '../../theme';

interface ChoiceCardProps {
  title: string;
  onPress: () => void;
}

/** Leads on to what it names. */
export function ChoiceCard({ title, onPress }: ChoiceCardProps) {
  // Comes from a hook, so the border's colour is added at render and not in the static styles.
  const { primary } = useColors();
  return (
    <PressableOpacity onPress={onPress} style={[styles.card, { borderBottomColor: primary }]}>
      <Text typography="h3" color="darkGreyBlue" style={styles.title}>
        {title}
      </Text>
      <Icon name="Arrow-1-Right" size={20} color={primary} strokeWidth={10} />
    </PressableOpacity>
  );
}

/**
 * The shared card comes last here, so its values win over those above it.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginTop: 20,
    padding: 20,
    borderBottomWidth: 5,
    ...CommonStyles.card,
  },
  title: { flex: 1 },
});
