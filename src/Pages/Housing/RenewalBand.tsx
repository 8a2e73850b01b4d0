/*
 * Draws the coloured band at the foot of a policy card, with a reminder and a hint to tap it. The
 * reminder is shown as text, and the other props go to the pressable, so the whole band reacts to
 * a press.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../Components/Icon';
import { PressableOpacity } from '../../Components/PressableOpacity';
import { Text } from '../../Components/Text';
import type { Identifier } from '../../Components/useIdentifier';

/**
 * SelectPolicy also uses it for a card's lower border, so a change shows there too.
 */
export const BLUE = 'rgb(16,153,255)';

interface RenewalBandProps extends Identifier {
  reminder: string;
  onPress: () => unknown;
}

/** The foot of a card about a policy that is due. */
export const RenewalBand = ({ reminder, ...pressable }: RenewalBandProps) => (
  <PressableOpacity {...pressable} style={styles.band}>
    <Icon name="Info" size={24} color="white" />
    <View style={styles.texts}>
      <Text typography="h3" color="white">
        {reminder}
      </Text>
      <Text color="white">Yenilemek için bu alana dokunun</Text>
    </View>
  </PressableOpacity>
);

const styles = StyleSheet.create({
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 16,
    backgroundColor: BLUE,
    borderBottomLeftRadius: 12,
    borderBottomRightRadius: 12,
  },
  texts: { flex: 1 },
});
