/*
 * Draws the level as a card at the top right that shrinks while the sheet rises. The rise value
 * comes from the parent and drives width, scale and opacity together, so the card needs no state
 * or timer of its own.
 */
import { Animated, StyleSheet, useWindowDimensions } from 'react-native';
import { Picture } from '../../Components/Picture';
import { PressableOpacity } from '../../Components/PressableOpacity';
import { Text } from '../../Components/Text';
import { useIdentifier } from '../../Components/useIdentifier';
import { useLevel } from './useLevel';
import { alongRise } from './walletLayout';

interface LevelCardProps {
  onPress: () => void;
  /** Follows the history's sheet on its way up. */
  rise: Animated.Value;
}

/** The customer's level, which leads to the tasks that earn points. Above the risen sheet only its cup stays. */
export function LevelCard({ onPress, rise }: LevelCardProps) {
  const identify = useIdentifier();
  const level = useLevel();
  const { width } = useWindowDimensions();
  // The first value holds for the low sheet, the second for the risen one. On a screen 400 wide
  // the card goes from 352 to 75 and its texts from 250 to 0, fading out on the way.
  const along = alongRise(rise);
  return (
    <Animated.View
      style={[
        styles.place,
        { width: along(width - 48, 75), transform: [{ scale: along(1, 1, 1.2) }] },
      ]}
    >
      <PressableOpacity {...identify('userLevel')} onPress={onPress} style={styles.card}>
        <Picture group="cups" name={level.image} style={styles.cup} />
        <Animated.View
          style={[styles.texts, { width: along(width - 150, 0), opacity: along(1, 0) }]}
        >
          <Text typography="h3" color="darkGreyBlue" numberOfLines={1}>
            {level.title}
          </Text>
          <Text color="blueGrey" numberOfLines={1}>
            Görevleri tamamlayıp puan kazanın!
          </Text>
        </Animated.View>
      </PressableOpacity>
    </Animated.View>
  );
}

/**
 * The 48 taken off the screen's width is this right margin of 24, once for either side. Hidden
 * overflow cuts the texts off while their box narrows.
 */
const styles = StyleSheet.create({
  place: { position: 'absolute', top: 15, right: 24 },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: 12,
    borderWidth: 1,
    borderColor: '#1099FF',
    borderRadius: 12,
    backgroundColor: 'white',
  },
  cup: { width: 40, height: 40 },
  texts: { overflow: 'hidden', paddingLeft: 12 },
});
