/*
 * Holds the parts that the special cards are built from: the frame, the tinted middle with its
 * picture, the link at the foot and the row of chips. The frame fixes width and height, so that
 * cards with different content line up in a row. Each card picks the parts it needs and brings its
 * own colour and handlers.
 */
import type { PropsWithChildren, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../../Components/Icon';
import { Pressable } from '../../../Components/Pressable';
import { PressableOpacity } from '../../../Components/PressableOpacity';
import { Text } from '../../../Components/Text';
import { useOneAtATime } from '../../../Components/useOneAtATime';
import { CommonStyles } from '../../../theme';

export const CARD_WIDTH = 242;
/**
 * Set as a margin on the right of each card, the last one included, so a card begins 254 after the
 * one before it.
 */
export const CARD_GAP = 12;

/** A press on the card itself is no control of its own: a screen reader finds those inside. */
export const Card = ({ onPress, children }: PropsWithChildren<{ onPress?: () => void }>) => (
  <Pressable accessible={false} tabIndex={-1} onPress={onPress} style={styles.card}>
    {children}
  </Pressable>
);

interface CardPanelProps extends PropsWithChildren {
  picture: ReactNode;
}

/** The middle of a card: what it says, beside its picture. */
export const CardPanel = ({ picture, children }: CardPanelProps) => (
  <View style={styles.panel}>
    <View style={styles.texts}>{children}</View>
    {picture}
  </View>
);

interface CardLinkProps {
  label: string;
  color: string;
  /**
   * The result is typed unknown so that a handler may also return a promise. CardLink hands the
   * handler to run and doesn't call it itself.
   */
  onPress: () => unknown;
}

export function CardLink({ label, color, onPress }: CardLinkProps) {
  // Belongs to this one link: two links on a card don't share it.
  const run = useOneAtATime();
  return (
    <PressableOpacity hitSlop={12} onPress={() => run(onPress)} style={styles.link}>
      <Text typography="h3" style={{ color }}>
        {label}
      </Text>
      <Icon name="Arrow-1-Right" size={14} color={color} strokeWidth={10} />
    </PressableOpacity>
  );
}

/**
 * The text is the key of its chip, so the texts of one card must differ. Chips that don't fit the
 * width go on in a next line.
 */
export const Chips = ({ texts, color }: { texts: readonly string[]; color: string }) => (
  <View style={styles.chips}>
    {texts.map((text) => (
      <View key={text} style={[styles.chip, { backgroundColor: color }]}>
        <Text typography="h6" color="white">
          {text}
        </Text>
      </View>
    ))}
  </View>
);

/**
 * The height is fixed and the free space goes between the parts, which keeps the first at the top
 * and the last at the foot. A text that grows takes from that space, so long texts need a limit of
 * lines.
 */
const styles = StyleSheet.create({
  card: {
    width: CARD_WIDTH,
    height: 337,
    marginRight: CARD_GAP,
    padding: 16,
    justifyContent: 'space-between',
    gap: 12,
    ...CommonStyles.card,
  },
  panel: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingLeft: 10,
    borderRadius: 10,
    backgroundColor: '#f5faff',
  },
  texts: { flex: 1, gap: 10 },
  link: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 6 },
  chip: { paddingHorizontal: 10, paddingVertical: 3, borderRadius: 10 },
});
