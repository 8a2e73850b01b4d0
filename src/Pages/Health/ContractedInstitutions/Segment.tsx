/*
 * Draws labels as a radio group and reports the tapped one by its index. It keeps no state: the
 * highlight moves only when the parent passes the new index back.
 */
import { StyleSheet, View } from 'react-native';
import { Pressable } from '../../../Components/Pressable';
import { Text } from '../../../Components/Text';
import { type Identifier, partOf } from '../../../Components/useIdentifier';
import { CommonStyles, useColors } from '../../../theme';

interface SegmentProps extends Identifier {
  /**
   * The labels serve as React keys too, so no two may be the same.
   */
  segments: string[];
  /** The chosen one. */
  index: number;
  /**
   * Also called for a tap on the segment that is already chosen, so the parent must cope with an
   * unchanged index.
   */
  onIndexChange: (index: number) => void;
}

/** A pill from which one of a few things is chosen. */
export function Segment({ segments, index: chosen, onIndexChange, ...identifier }: SegmentProps) {
  const { primary } = useColors();
  return (
    <View role="radiogroup" style={[CommonStyles.shadow, styles.pill]}>
      {segments.map((label, index) => {
        // An index that matches no segment, such as the -1 of a failed indexOf, leaves all of them
        // unchosen.
        const isChosen = index === chosen;
        return (
          <Pressable
            key={label}
            role="radio"
            aria-checked={isChosen}
            {...partOf(identifier, `/${index}`)}
            onPress={() => onIndexChange(index)}
            style={[styles.segment, isChosen && { backgroundColor: primary }]}
          >
            <Text
              typography={isChosen ? 'h5' : 'text'}
              color={isChosen ? undefined : 'blueGrey'}
              center
              numberOfLines={1}
              style={isChosen && styles.chosen}
            >
              {label}
            </Text>
          </Pressable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignSelf: 'center',
    padding: 4,
    borderRadius: 24,
    backgroundColor: 'white',
  },
  segment: {
    minWidth: 100,
    minHeight: 36,
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderRadius: 20,
  },
  chosen: { color: 'white' },
});
